// Plateaus with steep edges over fields of dunes, with a white pole and clouds of dust. accentColour: the plateaus.
#include "Planets/Surfaces/Planet.glsl"

float heightAt(vec2 at)
{
    float height = noiseAt(at).r;
    return smoothstep(0.535, 0.56, height) + 0.7 * smoothstep(0.61, 0.63, height);
}

Surface surfaceAt(Place place)
{
    Grain grain = grainAt(place.at * 4.2, place.sun);
    vec2 at = place.at * 1.1 + (place.fine.rb - 0.5) * 0.10;
    float mesa = heightAt(at), sand = 1.0 - sat(mesa);
    float dune = place.at.y * 190.0 + (place.fine.r - 0.5) * 34.0 + (place.wide.b - 0.5) * 60.0;
    Surface s = surfaceOf(mix(highColour, accentColour, sat(mesa * 0.65)) * (0.62 + 0.60 * grain.tiny.r));
    s.ground = mix(s.ground, lowColour, sand * smoothstep(0.45, 0.65, place.wide.g) * 0.7);
    s.ground = mix(s.ground, vec3(0.82, 0.80, 0.80), smoothstep(0.80, 0.86, place.p.y + 0.14 * place.fine.b));
    s.relief = 0.9 * (mesa - heightAt(at + place.sun * 0.010)) + sand * 0.22 * cos(dune) * place.sun.y + 2.0 * grain.slope;
    float dust = smoothstep(0.55, 0.85, noiseAt(skyAt(place)).g * 0.7 + place.wide.b * 0.45);
    s.ground = mix(s.ground, airColour * 0.75, dust * 0.75);
    s.relief *= 1.0 - 0.7 * dust;
    return s;
}
