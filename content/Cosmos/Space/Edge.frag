// The curtain at the edge of space: veils of light with moving rays, one behind the other. They rise from a soft glow and have gaps.
#include "Rendering/Common.glsl"
centroid in vec3 place;
centroid in float up, along, facing;
flat in vec3 colour;
flat in float strength;
out vec4 o;
uniform sampler2D noise;
uniform float time;
uniform vec4 _PlayerProjectedWorldPosition;

const vec3 highColour = vec3(0.55, 0.10, 0.95);
const float foot = 0.20; // Height at which the curtain is brightest.

// Height above the frayed foot of the curtain. With a level foot, the curtain would look cut off where it is seen from the side.
float risen()
{
    float fray = textureLod(noise, vec2(along * 2.3, 0.6), 0.0).r * 0.7 + textureLod(noise, vec2(along * 7.0, 0.2), 0.0).b * 0.3;
    return up - 1.8 * foot * (1.0 - up) * smoothstep(0.25, 0.75, fray);
}

float veil(float scale, float drift, float top)
{
    float bend = textureLod(noise, vec2(along * 0.7 * scale, time * 0.004 + up * 0.12), 0.0).r;
    float rays = textureLod(noise, vec2(along * 3.1 * scale + bend * 0.35 + time * drift, up * 0.06), 0.0).g;
    float fade = sat(1.0 - up / top) * smoothstep(0.0, 2.2 * foot, risen());
    return rays * rays * fade * fade;
}

void main()
{
    float wide = textureLod(noise, vec2(along * 0.9 - time * 0.002, 0.3), 0.0).b;
    vec3 cloud = textureLod(noise, vec2(along * 1.7 + time * 0.001, up * 0.9 + wide * 0.3), 0.0).rgb;
    float thick = smoothstep(0.22, 0.72, wide * 0.6 + cloud.r * 0.4);
    vec2 away = place.xz - _PlayerProjectedWorldPosition.xz;
    float near = exp(-dot(away, away) / 160000.0), height = (up - foot * (0.55 + 0.9 * cloud.b)) / foot;
    float glow = exp(-height * height * 3.5) * smoothstep(0.0, 0.9 * foot, up) * (0.15 + 0.85 * cloud.g) * (0.12 + 0.5 * near);
    float light = 1.5 * veil(1.0, 0.003, 0.35 + 0.65 * wide) + 0.7 * veil(0.43, -0.002, 1.0);
    vec3 c = mix(colour, highColour, sat(up * 1.9 + 0.5 * cloud.b - 0.3));
    float clear = smoothstep(0.0, 0.45, abs(facing)); // Where the curtain is seen from the side, its rays would join into long straight lines.
    float bright = light * (0.55 + 0.6 * near) * (0.25 + 0.75 * thick) + glow * thick;
    o = vec4(c * bright * clear * strength, 0.0);
}
