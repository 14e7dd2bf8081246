// Dust around a star in fine lanes. free: radius of the first orbit, distance between orbits, arrangement of the lanes, and how green the
// dust's own light is.
#include "Rendering/Mark.glsl"
#include "Rendering/Stars.glsl"
uniform sampler2D noise;

void main()
{
    float r = length(q);
    if (r > 1.0) discard;
    // Outer belts turn more slowly. Each turns as a whole, because dust that overtakes other dust would wind up into grooves.
    float belt = free.x + free.y * (max(-1.0, floor((r - free.x) / free.y)) + 0.5);
    float around = turn() - time * 0.0012 / (0.15 + belt);
    float lane = 0.5 + 0.2 * sin(r * (13.0 + 12.0 * free.z) + 1.0) + 0.2 * sin(r * 53.0 + free.z * 40.0);
    vec3 wide = textureLod(noise, vec2(around * 2.0, r * 1.3 + around + free.z), 0.0).rgb;
    vec3 fine = textureLod(noise, vec2(around * 2.0 + wide.r * 0.1, r * 13.0), 0.0).rgb;

    float dust = smoothstep(0.34, 0.80, lane * 0.40 + wide.b * 0.25 + fine.r * 0.35);
    float thread = smoothstep(0.46, 0.95, fine.g * 0.65 + lane * 0.35);
    float way = abs(fract((r - free.x) / free.y + 0.5) - 0.5) * free.y; // distance to the nearest orbit
    float clean = r > free.x * 0.6 ? smoothstep(0.012, 0.06, way) : 1.0;
    float near = 1.0 / (1.0 + 7.0 * r * r), inner = smoothstep(0.05, 0.20, r), outer = smoothstep(1.0, 0.72, r);

    // Far out the dust has its own light: violet around warm stars, rose around cold ones.
    vec3 own = mix(vec3(0.36, 0.10, 0.95), vec3(1.3, 0.17, 0.48), smoothstep(0.0, 0.5, colour.b - colour.r));
    own = mix(own, vec3(0.04, 0.55, 0.62), smoothstep(0.45, 0.9, free.w));
    vec3 lit = mix(colour, own, 0.8 * smoothstep(0.12, 0.60, r + (wide.r - 0.5) * 0.5));
    vec3 c = lit * (dust * dust * 0.30 + thread * thread * 0.68);
    float pixel = fwidth(r) * 130.0;
    if (pixel < 0.4) c += (lit + 0.3) * stars(vec2(around * 480.0, r * 130.0), 0.45, 0.16).x * dust * (1.0 - pixel / 0.4); // Grains, seen from close by.
    o = vec4(c * clean * near * inner * outer * strength, 0.0);
}
