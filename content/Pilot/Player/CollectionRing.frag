// A thin ring with moving dashes and a soft light on its inner side. phase: number of dashes; free: line width in world units.
#include "Rendering/Mark.glsl"
uniform float _PlayerDamage; // 1 while the player loses health
const vec3 hurt = vec3(1.0, 0.05, 0.10);

void main()
{
    float r = length(q), inside = step(r, 0.955);
    float dash = abs(fract(turn() * phase - time * 0.25) - 0.5), soft = fwidth(r) * phase / 6.2831853 / max(r, 0.1);
    float inner = smoothstep(0.45, 0.955, r) * inside;
    float outline = ring(r, 0.955, free.x);
    float dashes = ring(r, 0.955 - free.x * 5.5 / radius, free.x * 0.7) * smoothstep(0.30 + soft, 0.30 - soft, dash);
    vec3 c = mix(colour, hurt, 0.9 * _PlayerDamage) * (outline * 0.42 + dashes * 0.35 + inner * inner * 0.03);
    float calm = 0.34 * smoothstep(0.95, 0.25, r); // Darkens the ground, so that the pilot and the particles stand out.
    o = vec4(c * strength, max(calm, (outline + dashes * 0.5) * 0.3 * strength));
}
