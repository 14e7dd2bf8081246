// A thin layer of a galaxy. a: centre, radius; b: colour of the arms, brightness; c: axis, a seed for the galaxy;
// d: distance from the centre with half of the light, rotation of the stars.
#include "Rendering/Picture.glsl"
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;
layout(location = 7) in vec4 d;

out vec2 p; // in radii
flat out vec4 light;
flat out float own, halfway, starTurn;

void main()
{
    vec3 right = normalize(cross(c.xyz, vec3(0.0, 0.0, 1.0))), ahead = cross(right, c.xyz);
    p = position.xy;
    light = b;
    own = c.w;
    halfway = d.x;
    starTurn = d.y;
    gl_Position = inPicture(a.xyz + (right * p.x + ahead * p.y) * a.w);
}
