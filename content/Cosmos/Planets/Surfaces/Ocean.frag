// A sea with cyclones and arcs of islands. Only a few of them rise from a deep one. accentColour: forests on the islands.
#include "Planets/Surfaces/Planet.glsl"
#include "Planets/Surfaces/Whirl.glsl"

Surface surfaceAt(Place place)
{
    float arc = 1.0 - smoothstep(0.015, 0.150 - 0.105 * extra, abs(place.wide.r - 0.52)), peak = arc * (place.fine.r + 0.35 * place.fine.g);
    float land = smoothstep(0.79, 0.84, peak);
    vec3 sea = mix(lowColour, highColour, smoothstep(0.30, 0.75, place.fine.b * 0.5 + place.wide.g * 0.5) * 0.6);
    Surface s = surfaceOf(mix(mix(sea, vec3(0.08, 0.62, 0.60), smoothstep(0.30 + 0.26 * extra, 0.82, peak)), accentColour, land));
    s.gloss = 1.0 - land;

    // The arms of the cyclones are wound up more and more towards the eye.
    Whirl storm = whirlAt(place.at, 3.4, 0.9);
    float arms = 0.5 + 0.5 * sin(2.0 * atan(storm.way.y, storm.way.x) + 8.0 * storm.near + 3.0 * place.fine.b - phase * 0.2);
    float cover = smoothstep(0.0, 0.5, storm.near) * (0.12 + 0.26 * arms) - smoothstep(0.86, 0.95, storm.near);
    addClouds(s, place, skyAt(place) + storm.turned * 0.9, cover - 0.02);
    return s;
}
