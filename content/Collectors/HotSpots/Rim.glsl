// The rim of a field, which shows the progress of its timer. It closes while the field works, and is golden when there is something to collect.
#include "Rendering/Mark.glsl"

const vec3 waiting = vec3(0.30, 0.19, 0.26), ready = vec3(1.0, 0.52, 0.10);

vec3 clock(float r, float rim, float share, float isReady)
{
    if (share < 0.001) return vec3(0);
    float far = toArc(r, rim, share);
    vec3 c = waiting * (ring(r, rim, 0.16) * 0.25 + ring(far, 0.0, 0.16) * 0.8);
    return mix(c, ready * (ring(r, rim, 0.20) + exp(-abs(r - rim) * 30.0) * 0.20), isReady);
}

// Darkens the ground, so that the content of the field stands out.
float bowl(float r, float rim) { return smoothstep(rim * 1.02, rim * 0.97, r) * 0.62; }
