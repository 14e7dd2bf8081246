// Shallow seas over chalk, with rings of white islands around bright lagoons. accentColour: chalk.
#include "Planets/Surfaces/Planet.glsl"
#include "Planets/Surfaces/Spots.glsl"

Surface surfaceAt(Place place)
{
    float deep = 0.85 * extra;
    vec3 sea = mix(lowColour * (1.0 - deep * vec3(0.9, 0.6, 0.3)), highColour, 0.75 * smoothstep(0.42, 0.72, place.wide.r * 0.6 + place.fine.r * 0.4 - 0.2 * deep));
    float chalk = 0.8 * smoothstep(0.62, 0.82, place.wide.r * 0.5 + place.fine.b * 0.5 - 0.2 * deep);
    vec2 grid = place.at * 3.4 + (place.fine.rb - 0.5) * 0.22;
    for (int i = 0; i < 3; i++)
    {
        Spot atoll = spotAt(grid, 0.11, 0.25);
        float far = length(atoll.way), exists = step(0.35, atoll.own);
        sea = mix(sea, highColour, exists * smoothstep(1.7, 0.9, far));
        float beach = smoothstep(0.06 + 0.30 * place.fine.r, 0.05, abs(far - 1.0)) * smoothstep(0.22, 0.42, place.fine.g + 0.20 * atoll.own);
        chalk = max(chalk, exists * beach);
        grid = nextGrid * grid + 5.3;
    }

    Surface s = surfaceOf(mix(sea, accentColour, chalk));
    s.gloss = 1.0 - chalk;
    s.soil = 0.6 + 0.4 * chalk;
    addClouds(s, place, skyAt(place), -0.16);
    return s;
}
