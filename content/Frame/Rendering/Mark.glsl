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

// Distance to an arc that runs clockwise from the left. Beyond the ends it is the distance to them, so that the light of the arc fades softly.
float toArc(float r, float at, float share)
{
    float end = (0.5 - share) * 6.2831853;
    return 1.0 - turn() < share ? abs(r - at) : min(distance(q, vec2(-at, 0.0)), distance(q, at * vec2(cos(end), sin(end))));
}
