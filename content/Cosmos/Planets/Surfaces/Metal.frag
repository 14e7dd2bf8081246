// Bare metal, dented by impacts. accentColour: rust.
#include "Planets/Surfaces/Planet.glsl"
#include "Planets/Surfaces/Spots.glsl"

// Light and shadow in craters. Values above 0 are on the sides that face the sun.
float craters(vec2 at, vec2 sun)
{
    float light = 0.0;
    for (int i = 0; i < 3; i++)
    {
        Spot crater = spotAt(at, 0.09, 0.25);
        float far = length(crater.way), slope = mix(-smoothstep(0.1, 0.95, far), 0.7 * exp(-3.5 * (far - 1.0)), smoothstep(0.90, 1.08, far));
        light += dot(crater.way, sun) / (far + 0.01) * slope;
        at = nextGrid * at + 3.7;
    }

    return light;
}

Surface surfaceAt(Place place)
{
    Grain grain = grainAt(place.at * 4.2, place.sun);
    float polish = smoothstep(0.40, 0.62, place.wide.r * 0.5 + place.fine.r * 0.5), sheen = sat(place.noon);
    float rust = (1.0 - polish) * smoothstep(0.50, 0.68, place.wide.g * 0.5 + place.fine.b * 0.5);
    Surface s = surfaceOf(mix(lowColour, highColour, polish) * (0.62 + 0.60 * grain.tiny.r));
    s.ground = mix(s.ground, accentColour * (0.5 + grain.tiny.b), 0.85 * rust);
    s.relief = 0.75 * craters(place.at * 5.0, place.sun) + 3.0 * grain.slope;
    s.ground += highColour * polish * sheen * sheen * sheen * sheen * (0.5 + s.relief * 0.8);
    s.gloss = polish * (0.8 + 1.2 * grain.tiny.g);
    s.aurora = 0.8;
    return s;
}
