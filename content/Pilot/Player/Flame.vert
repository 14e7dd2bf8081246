// The flame of a thruster. a: nozzle, length; b: colour, strength; c: phase; d: direction.
#include "Rendering/View.glsl"
#pragma lowered point
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;
layout(location = 7) in vec4 d;
uniform vec3 cameraRight, cameraUp;

out vec2 q; // across from -1 to 1, along from 0 to 1
flat out vec3 colour;
flat out float strength, phase;

void main()
{
    vec2 seen = vec2(dot(d.xyz, cameraRight), dot(d.xyz, cameraUp));
    float shown = length(seen);
    vec2 along = shown > 0.001 ? seen / shown : vec2(0, -1);
    q = vec2(position.x, position.y * 0.5 + 0.5);
    colour = b.rgb;
    strength = b.w;
    phase = c.x;
    vec2 at = along * (q.y - 0.06) * a.w * mix(0.55, 1.0, shown) + vec2(-along.y, along.x) * q.x * a.w * 0.24;
    gl_Position = inPicture(a.xyz + cameraRight * at.x + cameraUp * at.y);
}
