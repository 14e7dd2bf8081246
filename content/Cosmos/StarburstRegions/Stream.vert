// A wide band that bends from one place to another. a: start, half width; b: vector to the end, distance of the bend; c: colour at the start, brightness;
// d: colour at the end.
#include "Rendering/View.glsl"
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;
layout(location = 7) in vec4 d;

out vec2 p; // along and across, in half widths
out vec3 colour;
out float inside; // distance to the nearer end, relative to the length
flat out float strength;

void main()
{
    float along = position.x * 0.5 + 0.5, turned = along * 3.1415927;
    vec3 aside = normalize(vec3(-b.z, 0.0, b.x));
    vec3 side = normalize(aside - b.xyz * (b.w * 3.1415927 * cos(turned) / dot(b.xyz, b.xyz)));
    p = vec2(along * length(b.xyz) / a.w, position.y);
    vec3 mixed = mix(c.rgb, d.rgb, along);
    colour = mixed * mixed / max(mixed.r, max(mixed.g, mixed.b)); // Without this, the colour half-way would be grey.
    inside = min(along, 1.0 - along);
    strength = c.w;
    gl_Position = inPicture(a.xyz + b.xyz * along + aside * (b.w * sin(turned)) + side * (position.y * a.w));
}
