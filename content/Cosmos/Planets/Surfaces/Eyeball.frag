// A frozen sea that is open only where the star never sets. Warm springs glow through cracks in the ice. accentColour: the springs.
#include "Planets/Surfaces/Planet.glsl"

Surface surfaceAt(Place place)
{
    vec2 at = place.at - vec2(phase * turning, 0.0); // The planet always shows the same side to its star.
    Grain grain = grainAt(at * 3.4 + (place.fine.rb - 0.5) * 0.1, place.sun);
    vec3 coast = noiseAt(at * 1.3);
    float warmth = place.noon + (coast.r - 0.5) * 0.30 + 0.12 + 0.38 * extra, frozen = smoothstep(0.66, 0.58, warmth); // A deep ocean stays warm.
    float floes = smoothstep(0.92, 0.62, warmth) * smoothstep(0.50, 0.56, grain.tiny.r), ice = max(frozen, floes);
    float cracks = frozen * smoothstep(0.035, 0.0, min(abs(coast.b - 0.5), abs(grain.tiny.b - 0.5) * 1.6));
    vec3 sea = mix(highColour, lowColour, smoothstep(0.60, 0.90, warmth));
    Surface s = surfaceOf(mix(sea, vec3(0.62, 0.68, 0.86) * (0.6 + 0.5 * grain.tiny.r), ice) * (1.0 - 0.6 * cracks));
    s.own = accentColour * cracks * smoothstep(0.45, 0.75, place.wide.g + 0.2 * grain.tiny.r) * 1.8;
    s.relief = ice * 2.5 * grain.slope;
    s.gloss = 1.0 - ice;
    return s;
}
