// A band between two points that faces the camera. a: start, half width; b: start colour, strength; c: end colour, phase; d: vector to the end.
#include "Rendering/View.glsl"
#pragma lowered strand
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;
layout(location = 7) in vec4 d;

out vec2 q; // along from 0 to 1, across from -1 to 1
flat out vec3 from, to;
flat out float strength, phase, size; // size: length in half widths

void main()
{
    q = vec2(position.x * 0.5 + 0.5, position.y);
    from = b.rgb;
    to = c.rgb;
    strength = b.w;
    phase = c.w;
    size = length(d.xyz) / a.w;
    vec3 middle = a.xyz + d.xyz * q.x;
    vec3 side = normalize(cross(d.xyz, eye - middle));
    gl_Position = inPicture(middle + side * q.y * a.w);
}
