// Shared code of the wonders in space. colour: main colour; free: second colour, and reaction to a visitor from 0 to 1.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;

const float circle = 6.2831853;

vec3 gas(vec2 p) { return textureLod(noise, p, 0.0).rgb; }

float bell(float x, float width) { return exp(-x * x / (width * width)); }

// Very fine threads, made of two octaves of noise with ridges.
float threads(vec3 wide, vec3 fine) { float t = smoothstep(0.42, 1.0, fine.g * 0.70 + wide.g * 0.36); return t * t; }

// Sets the colour of the pixel, which is brighter during a visit.
void glowAs(vec3 light, float cover)
{
    float soft = smoothstep(1.0, 0.82, length(q));
    o = vec4(light * glow * mix(0.62, 1.25, free.w) * soft, sat(cover) * soft * min(glow, 1.0));
}
