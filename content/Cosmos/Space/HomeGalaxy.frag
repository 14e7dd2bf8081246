// The player's own galaxy, seen from high above: four arms of young stars, dust and glowing gas, which run through the regions. It also dims the sky around.
// colour: colour of the arms; free.x: brightness of the galaxy.
#include "Rendering/Mark.glsl"
#include "Rendering/Stars.glsl"
uniform sampler2D noise;

// As in HomeGalaxyPainter: size of the mark, distance of the regions from the middle, both in radii of the galaxy, and turns of an arm while its distance
// from the middle grows by the factor e.
const float around = 1.7, regions = 0.75, winding = 0.24;

void main()
{
    vec2 p = q * around;
    float r = length(p);
    if (r > around) discard;
    // Black holes with their surroundings have a light of their own.
    float near = min(r, length(abs(p) - 0.7071 * regions)), clear = smoothstep(0.05, 0.13, near);
    float dim = 0.72 * clear * smoothstep(around, 1.3, r) * strength;
    if (r > 1.0)
    {
        o = vec4(0.0, 0.0, 0.0, dim);
        return;
    }

    float depth = log(max(r, 0.02) / regions), along = turn() + depth * winding;
    vec3 wide = textureLod(noise, p * 0.6 + 0.17, 0.0).rgb;
    vec2 bend = (wide.rb - 0.5) * 0.22;
    vec3 strands = textureLod(noise, vec2(along * 3.0, depth * 0.9) + bend, 0.0).rgb;
    vec3 threads = textureLod(noise, vec2(along * 6.0, depth * 2.9) + bend * 3.0 + (strands.rb - 0.5) * 0.3, 0.0).rgb;
    vec3 clumps = textureLod(noise, p * 5.0 + bend * 2.0, 0.0).rgb;

    float arms = 0.5 - 0.5 * cos(along * 25.1327412 + (wide.b - 0.5) * 2.2), rich = arms * arms;
    float edge = smoothstep(1.0, 0.50, r + (wide.r - 0.5) * 0.25), old = exp(-r * r * 16.0), outside = smoothstep(0.12, 0.42, r);
    float gas = smoothstep(0.22, 0.85, strands.r * 0.5 + mix(0.5, threads.r, outside) * 0.3 + clumps.r * 0.2);
    float dust = smoothstep(0.58, 0.36, strands.b * 0.45 + threads.b * 0.55) * (0.25 + 0.75 * outside);
    vec3 light = mix(vec3(0.42, 0.10, 0.75), colour, outside) * edge * (0.04 + rich * gas * (0.25 + 1.0 * gas * gas));
    float nursery = smoothstep(0.66, 0.98, clumps.r * 0.7 + threads.g * 0.35) * rich * edge; // Gas that glows around young stars.
    light += vec3(1.0, 0.10, 0.42) * nursery * 0.9 + vec3(0.5, 0.4, 0.5) * nursery * nursery * nursery;
    light *= 1.0 - 0.85 * dust;
    light += mix(vec3(0.60, 0.07, 0.30), vec3(1.7, 0.95, 0.50), old * old) * old * (0.45 + 0.55 * gas) * (1.0 - 0.65 * dust) * 0.36 * strength;
    float young = edge * (0.10 + rich), point = length(fwidth(p)) * 0.9; // Stars keep their size on the screen when the camera is near.
    light += starlight(stars(p * 150.0, 0.55, min(0.30, 150.0 * point))) * young * 1.6
        + starlight(stars(p * 45.0 + 7.0, 0.8, min(0.10, 45.0 * point))) * young * 4.0;
    o = vec4(light * clear * free.x * strength, dim);
}
