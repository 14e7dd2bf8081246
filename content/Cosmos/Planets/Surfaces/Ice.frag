// Smooth plains of fresh snow in old, cracked ice. Blue haze covers them on a giant. accentColour: dust in the cracks.
#include "Planets/Surfaces/Planet.glsl"

Surface surfaceAt(Place place)
{
    Grain grain = grainAt(place.at * 3.6 + (place.fine.rb - 0.5) * 0.12, place.sun);
    float plain = smoothstep(0.52, 0.57, place.wide.r * 0.7 + place.fine.r * 0.3);
    vec3 old = mix(lowColour, highColour, smoothstep(0.38, 0.62, place.fine.r)) * (0.45 + 0.75 * grain.tiny.r);
    // Long double lines run around the whole world, short ones between them.
    float cracks = smoothstep(0.022, 0.004, abs(abs(place.wide.b - 0.5) - 0.016)) + 0.7 * smoothstep(0.030, 0.0, abs(place.fine.b - 0.5));
    old = mix(old, accentColour, sat(cracks) * 0.85);
    vec3 snow = vec3(0.70, 0.68, 0.66) * (0.78 + 0.30 * place.fine.b) * (1.0 - 0.22 * smoothstep(0.05, 0.0, abs(grain.tiny.b - 0.5)));
    Surface s = surfaceOf(mix(old, snow, plain));
    float haze = extra * (0.45 + 0.4 * smoothstep(0.35, 0.65, 0.5 + 0.5 * sin(place.p.y * 7.0 + 3.0 * place.wide.r)));
    s.ground = mix(s.ground, airColour * (0.45 + 0.35 * place.wide.g), haze);
    s.relief = (1.0 - 0.8 * plain) * (1.0 - haze) * 3.0 * grain.slope;
    s.gloss = 0.35;
    s.aurora = 1.0;
    return s;
}
