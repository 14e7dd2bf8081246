#include "Rendering/Sprite.glsl"

// A glossy ball with a soft edge.
vec4 ball(vec2 p, float size, vec3 paint, float gloss)
{
    vec2 at = p / size;
    float r = length(at);
    float cover = 1.0 - smoothstep(1.0 - fwidth(length(q)) / size * 1.2, 1.0, r);
    if (cover <= 0.0) return vec4(0);
    vec3 n = vec3(at, sqrt(max(0.0, 1.0 - r * r)));
    float lit = sat(dot(n, lamp) * 0.5 + 0.5), edge = 1.0 - n.z;
    vec3 c = mix(paint * vec3(0.30, 0.22, 0.42), paint, lit * lit * 1.15) + paint * 0.22 * n.z;
    c += (paint * 0.9 + 0.10) * pow(edge, 2.6) * (0.35 + 0.65 * sat(0.5 - n.y * 0.6)); // light from the plasma below
    c += pow(sat(dot(n, normalize(lamp + vec3(0, 0, 1)))), 46.0) * 1.3 * gloss;
    vec2 spot = at - vec2(-0.28, 0.34);
    c += mix(paint, vec3(1), 0.4) * exp(-dot(spot, spot) * 9.0) * 0.45 * gloss;
    return vec4(c * cover, cover);
}
