// A crystal with an inner light. paint: colour, and closeness to a glowing edge;
// finish: height; glow: visibility from 0 to 1.
#include "Rendering/Solid.glsl"
#include "Wonders/Glass.glsl"

void main()
{
    vec3 n = normalize(facing), v = normalize(eye - place), base = paint.rgb + 0.02;
    float drift = textureLod(noise, place.xz * 0.011 + time * vec2(0.002, -0.001), 0.0).r;
    float cover = smoothstep(0.02, 0.34, finish.x + (drift - 0.5) * 0.2) * glow;
    float lit = sat(dot(n, normalize(lamp)) * 0.55 + 0.45), inner = 1.0 - paint.a, pixel = max(fwidth(paint.a), 0.001);

    // Simulates reflections of the faces behind. They differ for each face and move with the camera.
    vec2 bent = (place.xz - place.yy * vec2(0.4, 0.7)) * 0.0075 + n.xz * 0.7 + v.xz * 1.6;
    vec2 mirrored = textureLod(noise, bent, 2.0).rg;
    float behind = smoothstep(0.42, 0.78, mirrored.r), flaw = smoothstep(0.62, 0.95, mirrored.g), up = finish.x;
    vec3 c = base * (0.06 + 0.62 * lit * lit * lit) * (0.45 + 0.75 * up);
    c += base * behind * (0.10 + 0.42 * up * inner) + (base + 0.10) * flaw * flaw * 0.30 * up;
    c += (base + 0.05) * inner * inner * (0.06 + 0.30 * up * up) * sat(dot(n, v));
    c += (base + 0.08) * smoothstep(1.0 - 2.2 * pixel, 1.0 - 0.6 * pixel, paint.a) * 0.38 * sat(0.12 / pixel);
    c += (base * 0.6 + 0.25) * pow(sat(dot(n, normalize(normalize(lamp) + v))), 30.0) * 0.8;
    c = c * mix(0.30, 1.0, smoothstep(0.05, 0.60, up)) + base * 0.10 * (1.0 - up); // The lower end is dark, but lit by the ground.
    vec2 p = onGlass(place, eye);
    c = awake(c, p);
    o = vec4((c + (c * 0.6 + seamColour) * seam(p) * 0.5 + lightOfBorder(p)) * cover, cover);
}
