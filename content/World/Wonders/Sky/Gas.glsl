// What glows among the stars. colour: its own; free: its second colour, and how much it answers a visitor.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;

const float circle = 6.2831853;

vec3 gas(vec2 p) { return textureLod(noise, p, 0.0).rgb; }

float bell(float x, float width) { return exp(-x * x / (width * width)); }

// Threads as fine as hairs, where two octaves of ridges meet.
float threads(vec3 wide, vec3 fine) { float t = smoothstep(0.42, 1.0, fine.g * 0.70 + wide.g * 0.36); return t * t; }

// It shines in all its colours for who is there.
void glowAs(vec3 light, float cover)
{
    float soft = smoothstep(1.0, 0.82, length(q));
    o = vec4(light * glow * mix(0.62, 1.25, free.w) * soft, sat(cover) * soft * min(glow, 1.0));
}
