// A thin skin around a bright core. phase: time; extra: expansion from 0 to 1.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;
uniform vec3 skinColour;

void main()
{
    float r = length(q), cover = disc(r);
    vec3 n = vec3(q, sqrt(max(0.0, 1.0 - r * r)));
    float turn = phase * 0.02;
    vec2 around = vec2(atan(n.x, n.z + 0.35) * 0.20 + turn, asin(clamp(n.y, -1.0, 1.0)) * 0.22);
    vec2 cells = textureLod(noise, around, 1.0).rg, inner = textureLod(noise, q * 0.13 - turn, 1.0).rg;
    float edge = 1.0 - n.z, vein = smoothstep(0.45, 0.95, cells.g), heart = exp(-r * r * mix(11.0, 6.0, extra));

    // Like a soap bubble, the skin has colours that depend on its thickness, and two reflections of a light.
    vec3 film = 0.5 + 0.5 * cos(6.2831853 * (edge * 1.3 + cells.r * 0.9 + phase * 0.015 + vec3(0.0, 0.33, 0.67)));
    vec3 c = mix(skinColour, film * film, 0.45) * (pow(edge, 2.2) * 0.95 + 0.05 * edge + 0.012) + skinColour * vein * vein * (0.08 + 0.35 * edge);
    float facing = dot(q, vec2(-0.64, 0.77)) / max(r, 0.01), bow = (r - 0.86) * 16.0, low = (r - 0.90) * 22.0;
    c += (skinColour + 0.4) * (exp(-bow * bow) * smoothstep(0.78, 1.0, facing) * 0.55 + exp(-low * low) * smoothstep(0.86, 1.0, -facing) * 0.25);
    float web = smoothstep(0.50, 0.95, inner.g);
    c += colour * (heart * (0.25 + 0.35 * extra) * (0.3 + inner.r) + web * web * exp(-r * r * 3.5) * (0.35 + 0.9 * extra));
    vec3 shed = mix(skinColour, colour, 0.4) * halo(r) * 0.05 * (0.6 + 0.6 * extra);
    show(vec4((c * cover + shed) * glow, cover * glow * (0.30 + 0.45 * edge)));
}
