// A lit body. a, b, c: its place, one row for each axis of the world; d: tint, own glow.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 surface;
layout(location = 3) in vec4 colour;
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;
layout(location = 7) in vec4 d;
uniform mat4 viewProjection;

out vec3 place, facing;
out vec4 paint; // colour, how much it glows
out vec2 finish; // open to the sky, glossy
flat out float glow;

void main()
{
    place = vec3(dot(a, vec4(position, 1.0)), dot(b, vec4(position, 1.0)), dot(c, vec4(position, 1.0)));
    facing = vec3(dot(a.xyz, normal), dot(b.xyz, normal), dot(c.xyz, normal));
    paint = vec4(colour.rgb * d.rgb, colour.a);
    finish = surface;
    glow = d.w;
    gl_Position = viewProjection * vec4(place, 1.0);
}
