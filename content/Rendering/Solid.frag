#include "Rendering/Common.glsl"
in vec3 place, facing;
in vec4 paint;
in vec2 finish;
flat in float glow;
out vec4 o;
uniform vec3 eye;
uniform vec3 lamp, lampLight;  // the key light, from the upper left
uniform vec3 sky, bounce, rim; // light from above, from the plasma below, and along the edges
uniform vec4 nearLamp;         // a light close by: place, reach
uniform vec3 nearLight;

void main()
{
    vec3 n = normalize(facing), v = normalize(eye - place);
    vec3 base = linear(paint.rgb);
    float open = finish.x * finish.x, gloss = finish.y;

    float lit = sat(dot(n, lamp) * 0.6 + 0.4);
    vec3 c = base * (mix(bounce, sky, sat(n.y * 0.5 + 0.5)) * (0.35 + 0.65 * open) + lampLight * lit * lit * (0.5 + 0.5 * open));
    if (nearLamp.w > 0.0)
    {
        vec3 way = nearLamp.xyz - place;
        c += base * nearLight * sat(dot(n, normalize(way)) * 0.7 + 0.3) / (1.0 + dot(way, way) / (nearLamp.w * nearLamp.w));
    }

    float front = sat(dot(n, v));
    // Where a whole bend fits into a pixel, its light would only flicker.
    float edge = smoothstep(0.0, 0.25, front) * sat(0.15 / max(fwidth(front), 0.001));
    c += lampLight * pow(sat(dot(n, normalize(lamp + v))), mix(12.0, 90.0, gloss)) * gloss * 0.9;
    c += rim * pow(1.0 - front, 3.0) * edge * (0.35 + 0.65 * sat(n.y + 0.4)) * (0.4 + 0.6 * open);
    vec3 mirrored = reflect(-v, n);
    c += gloss * gloss * mix(bounce, sky * 1.6, smoothstep(-0.2, 0.5, mirrored.y)) * (0.08 + 0.5 * pow(1.0 - front, 4.0) * edge);
    o = vec4(mix(c, base * 1.7, paint.a) + base * glow, 1.0);
}
