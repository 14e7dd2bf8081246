// One piece of a ribbon that faces the camera. a: start, half width; b: end, half width; c: direction and strength at the start; d: the same at the end.
#include "Rendering/View.glsl"
#pragma lowered ends
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;
layout(location = 7) in vec4 d;

out float across;
out float strength;
out vec2 place; // x and z, in units that are about equally large in the picture at all distances of the camera

void main()
{
    bool end = position.x > 0.0;
    vec4 at = end ? b : a, way = end ? d : c;
    across = position.y;
    strength = way.w;
    vec3 seen = at.xyz + normalize(cross(way.xyz, eye - at.xyz)) * position.y * at.w;
    place = seen.xz * 150.0 / max(eye.y, 100.0);
    gl_Position = inPicture(seen);
}
