// A bubble that holds three quarks.
#include "Particles/Ball.glsl"

const vec3 quarks[3] = vec3[3](vec3(1.0, 0.09, 0.12), vec3(0.07, 0.85, 0.25), vec3(0.08, 0.26, 1.0));

void main()
{
    float r = length(q);
    vec4 c = vec4(colour * halo(r) * glow, 0.0);
    if (r < 1.02)
    {
        float edge = 1.0 - sqrt(max(0.0, 1.0 - r * r)), cover = 1.0 - smoothstep(0.97, 1.01, r);
        c = over(vec4(colour * 0.16, 0.45) * cover, c);
        for (int i = 0; i < 3; i++)
        {
            float turn = phase * 0.7 + float(i) * 2.0944;
            c = over(ball(q - vec2(cos(turn), sin(turn)) * 0.40, 0.34, quarks[i], 0.8), c);
        }
        vec2 spot = q - vec2(-0.42, 0.5);
        c.rgb += ((colour * 1.1 + 0.15) * edge * edge * 0.95 + exp(-dot(spot, spot) * 26.0) * 0.9) * cover;
    }
    show(c);
}
