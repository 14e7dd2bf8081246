// Bands of clouds that stream past each other, with storms between them. accentColour: some bands, and the eyes of the storms.
#include "Planets/Surfaces/Planet.glsl"
#include "Planets/Surfaces/Whirl.glsl"
uniform float storms; // share of places that have one

Surface surfaceAt(Place place)
{
    Whirl storm = whirlAt(place.at * vec2(1.0, 1.7), 3.1, storms);
    // Winds stretch the pattern along the bands.
    vec3 flow = noiseAt((place.at + storm.turned * 0.6) * vec2(1.1, 3.6) + (place.wide.rb - 0.5) * vec2(0.34, 0.16));
    float wave = (place.wide.r - 0.5) * 0.25 + (flow.r - 0.5) * 0.80;
    float lane = (place.p.y + storm.turned.y * 4.0) * (1.0 + 0.25 * dot(place.p, place.p)) * (6.5 + 6.5 * extra) + wave * 2.6;
    float bands = 0.5 + 0.5 * sin(lane + 1.6 * sin(lane * 0.37));
    Surface s = surfaceOf(mix(lowColour, highColour, smoothstep(0.12, 0.88, bands)));
    s.aurora = storms;
    s.ground = mix(s.ground, accentColour, smoothstep(0.60, 0.95, 0.5 + 0.5 * sin(lane * 0.61 + 2.0)) * 0.55);
    s.ground *= 0.50 + 0.80 * flow.r;
    float coil = 0.5 + 0.5 * sin(atan(storm.way.y, storm.way.x) + 8.0 * storm.near + 7.0 * flow.r);
    vec3 oval = mix(highColour * 1.15, accentColour * 1.1, smoothstep(0.24, 0.28, storm.radius) * (0.45 + 0.35 * coil));
    s.ground = mix(s.ground, oval * (0.6 + 0.6 * flow.r), smoothstep(0.0, 0.35, storm.near + (flow.r - 0.5) * 0.15) * 0.85);

    // Lightning on the night side.
    vec2 cloud = place.p * 3.5 + number * 9.0, cell = floor(cloud);
    float flash = step(0.975, hash(cell + floor(phase * 2.5 + 9.0 * hash(cell)))) * sat(1.0 - 1.9 * length(fract(cloud) - 0.5));
    s.own = vec3(0.62, 0.72, 1.0) * flash * flash * (0.4 + flow.r) * 3.0 * sat(0.35 - place.noon * 1.6);
    return s;
}
