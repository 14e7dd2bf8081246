// The end of space: a curtain of light whose rays wander, brightest at its foot and where the player comes near.
#include "Rendering/Common.glsl"
centroid in vec3 place;
centroid in float up, along;
flat in vec3 colour;
flat in float strength;
out vec4 o;
uniform sampler2D noise;
uniform float time;
uniform vec4 _PlayerProjectedWorldPosition;

const vec3 highColour = vec3(0.55, 0.10, 0.95);

void main()
{
    float bend = textureLod(noise, vec2(along * 0.7, time * 0.004), 0.0).r;
    float rays = textureLod(noise, vec2(along * 3.1 + bend * 0.35 + time * 0.003, up * 0.06), 0.0).g;
    float wide = textureLod(noise, vec2(along * 0.9 - time * 0.002, 0.3), 0.0).b;
    float top = 0.35 + 0.65 * wide, fade = sat(1.0 - up / top) * smoothstep(0.0, 0.015, up);
    vec2 away = place.xz - _PlayerProjectedWorldPosition.xz;
    float near = exp(-dot(away, away) / 160000.0);
    float foot = exp(-up * 55.0) * smoothstep(0.0, 0.012, up) * (0.35 + 1.5 * near) * (0.4 + 0.9 * rays);
    vec3 c = mix(colour, highColour, sat(up * 2.1)) * (fade * fade * (0.04 + 1.1 * rays * rays) * (0.55 + 0.6 * near) + foot);
    o = vec4(c * strength, 0.10 * fade * strength);
}
