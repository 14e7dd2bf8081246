#include "Rendering/Common.glsl"
in vec2 q;
flat in vec3 colour;
flat in float glow, phase, clear;
flat in vec4 free;
out vec4 o;
uniform float reach;

const vec3 lamp = normalize(vec3(-0.45, 0.75, 0.55)); // upper left, as the camera sees it

float halo(float r)
{
    float k = sat((reach - r) / (reach - 0.75));
    return k * k * k;
}

void show(vec4 light) { o = vec4(light.rgb * clear, light.a); }
