// A flat mark on the ground. a: centre, radius; b: colour, strength; c: phase; d: free for each material.
#include "Rendering/View.glsl"
#pragma lowered mark
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;
layout(location = 7) in vec4 d;

out vec2 q; // from -1 to 1, x to the right of y
flat out vec3 colour;
flat out float strength, phase, radius;
flat out vec4 free;

void main()
{
    q = position.xy;
    colour = b.rgb;
    strength = b.w;
    phase = c.x;
    radius = a.w;
    free = d;
    gl_Position = inPicture(sunk(vec3(a.x + q.x * a.w, a.y, a.z + q.y * a.w)));
}
