// The playable area and the dark around it, seen from far away. a: centre, half the size; b: state of the growth; c: radius of the new area in the world,
// radius in this view.
#include "Rendering/Common.glsl"
#include "Rendering/View.glsl"
#include "Ground/Lands.glsl"
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;

out vec2 place; // in radii of the new area
out vec3 ray;   // from the eye to the place, in the same unit
out vec3 low, middle, hot, core;
flat out vec4 growth;

void main()
{
    vec3 at = vec3(a.x + position.x * a.w, a.y, a.z + position.y * a.w);
    place = at.xz / c.y;
    ray = (at - eye) / c.y;
    Land land = landAt(place * c.x);
    low = land.low;
    middle = land.middle;
    hot = land.hot;
    core = land.core;
    growth = b;
    gl_Position = inPicture(at);
}
