#include "Rendering/Common.glsl"
in vec2 q;
flat in vec3 colour;
flat in float strength, phase, radius;
flat in vec4 free;
out vec4 o;
uniform float time;

// The angle around the mark, from 0 to 1.
float turn() { return atan(q.y, q.x) / 6.2831853 + 0.5; }

// A sharp circle. The width is in world units.
float ring(float r, float at, float width)
{
    float soft = fwidth(r), half_ = width / radius;
    return smoothstep(half_ + soft, half_, abs(r - at));
}
