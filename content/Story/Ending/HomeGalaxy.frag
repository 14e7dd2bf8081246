// The player's own galaxy, so near that it fills the picture: two arms of young stars, dust and glowing gas around an old, warm middle.
// colour: colour of the arms. free: x is how flat the galaxy looks, y is how far it is turned.
#include "Rendering/Sprite.glsl"
#include "Rendering/Stars.glsl"
uniform sampler2D noise;

const float winding = 0.31; // turns of an arm while its distance from the middle grows by the factor e

void main()
{
    if (dot(q, q) > 1.0) discard;
    vec2 p = mat2(cos(free.y), -sin(free.y), sin(free.y), cos(free.y)) * q / vec2(1.0, free.x);
    float r = length(p), depth = log(max(r, 0.02)), along = atan(p.y, p.x) / 6.2831853 + depth * winding;
    vec3 wide = textureLod(noise, p * 0.6 + 0.17, 0.0).rgb;
    vec2 bend = (wide.rb - 0.5) * 0.22;
    vec3 strands = textureLod(noise, vec2(along * 3.0, depth * 0.9) + bend, 0.0).rgb;
    vec3 threads = textureLod(noise, vec2(along * 6.0, depth * 2.9) + bend * 3.0 + (strands.rb - 0.5) * 0.3, 0.0).rgb;
    vec3 clumps = textureLod(noise, p * 5.0 + bend * 2.0, 0.0).rgb;

    float arms = 0.5 + 0.5 * cos(along * 12.5663706 + 3.3 + (wide.b - 0.5) * 2.2);
    float edge = smoothstep(0.98, 0.30, r + (wide.r - 0.5) * 0.25);
    float gas = strands.r * 0.5 + threads.r * 0.3 + clumps.r * 0.2;
    float dust = smoothstep(0.60, 0.38, strands.b * 0.45 + threads.b * 0.55) * smoothstep(0.06, 0.2, r);
    vec3 light = mix(colour, vec3(0.85, 0.80, 0.95), exp(-r * 4.5)) * edge * (0.05 + arms * arms * smoothstep(0.25, 0.85, gas) * 1.9) * (1.0 - 0.8 * dust);
    light += vec3(1.0, 0.16, 0.46) * edge * arms * arms * smoothstep(0.62, 0.95, clumps.r) * smoothstep(0.45, 0.7, gas) * 2.0;
    light += vec3(1.0, 0.70, 0.40) * (exp(-r * r * 90.0) * 1.2 + 0.35 * exp(-r * 7.0)) * (1.0 - 0.4 * dust);
    float young = edge * (0.15 + arms * arms), point = length(fwidth(p)) * 0.9; // Stars keep their size on the screen when the camera is near.
    light += vec3(0.80, 0.88, 1.0) * (stars(p * 150.0, 0.4, min(0.30, 150.0 * point)).x * young * 0.7
        + stars(p * 45.0 + 7.0, 0.8, min(0.10, 45.0 * point)).x * young * 2.0);
    o = vec4(light * glow, 0.0);
}
