// A ring of light that bends towards the pilot and swings after the pilot has flown over it.
// a: middle, radius; b: colour, strength; c: slope in x and z, pearls, notches; d: direction of the last touch, seconds since it, its strength.
#include "Rendering/View.glsl"
layout(location = 0) in vec3 position; // direction from the middle; side of the ring
layout(location = 2) in vec2 surface;  // angle from 0 to 1
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;
layout(location = 7) in vec4 d;
uniform vec3 cameraForward;
uniform vec4 _PlayerWorldPosition;
uniform float time;
const float halfWidth = 9.0; // in pixels, for a picture with a height of 900

out vec2 q; // angle from 0 to 1; distance from the ring in pixels
out vec3 light;
flat out vec3 marks; // number of pearls, number of notches, length of the ring in pixels

void main()
{
    vec2 way = position.xy, pilot = _PlayerWorldPosition.xz - a.xz;
    float far = length(pilot), pull = far - a.w;
    vec2 beside = (way - pilot / max(far, 1.0)) * a.w;
    float held = pull * exp(-pull * pull / 30.0 - dot(beside, beside) / 110.0), touched = exp(-dot(beside, beside) / 400.0 - pull * pull / 60.0);

    float along = a.w * acos(clamp(dot(way, d.xy), -1.0, 1.0)), run = along - d.z * 110.0, sounds = d.w * exp(-d.z * 0.8);
    float swing = sounds * 1.6 * sin(d.z * 17.0 - along * 0.09) * exp(-along * along / (500.0 + 9000.0 * d.z));
    float radius = a.w + 1.4 * held + swing;

    vec3 middle = a.xyz + vec3(way.x * radius, dot(way, c.xy) * a.w, way.y * radius);
    float glint = 0.5 + 0.5 * sin(surface.x * 12.5663706 - time * 0.35 + a.w), pixel = dot(middle - eye, cameraForward) * 0.0005;
    light = b.rgb * b.w * (0.40 + 0.60 * glint * glint + 2.0 * touched + sounds * (0.5 + 5.0 * exp(-run * run / 260.0)));
    q = vec2(surface.x, position.z * halfWidth);
    marks = vec3(c.zw, 6.2831853 * a.w / pixel);
    gl_Position = inPicture(sunk(middle) + vec3(way.x, 0.0, way.y) * q.y * pixel);
}
