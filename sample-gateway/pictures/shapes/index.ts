import {appliances} from './appliances';
import {daily} from './daily';
import {living} from './living';
import {office} from './office';
import type {Shape} from './paint';
import {tools} from './tools';

/** A drawing for every kind of goods in the catalogue. */
export const shapes: Record<string, Shape> = {...appliances, ...tools, ...office, ...living, ...daily};
