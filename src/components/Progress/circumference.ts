export const circumference = (diameter: number) => Math.PI * diameter;
