// A nucleus in a transparent shell with a circling electron. free.x: number of balls in the nucleus.
#include "Particles/Ball.glsl"

void main()
{
    float r = length(q), cover = 1.0 - smoothstep(0.97, 1.01, r);
    vec4 c = over(vec4(colour * (0.10 + 0.55 * r * r * r * r), 0.35) * cover, vec4(colour * halo(r) * glow, 0.0));
    int count = int(free.x + 0.5);
    for (int i = 0; i < count; i++)
    {
        float turn = phase * 0.5 + float(i) * 6.2831853 / float(count);
        vec2 at = count == 1 ? vec2(0) : vec2(cos(turn), sin(turn)) * 0.20;
        c = over(ball(q - at, 0.24, i % 2 == 0 ? vec3(1.0, 0.16, 0.09) : vec3(0.42, 0.48, 0.72), 0.8), c);
    }

    const mat2 tilt = mat2(0.87, -0.5, 0.5, 0.87);
    float orbit = phase * 1.3;
    vec2 electron = tilt * vec2(cos(orbit), sin(orbit) * 0.45) * 0.80;
    c.rgb += colour * 0.7 * smoothstep(0.07, 0.01, abs(length((transpose(tilt) * q) * vec2(1.0, 2.22)) - 0.80)) * cover;
    c = over(ball(q - electron, 0.15, vec3(0.10, 0.75, 1.0), 1.0), c);
    vec2 spot = q - vec2(-0.42, 0.5);
    c.rgb += exp(-dot(spot, spot) * 30.0) * 0.8 * cover;
    show(c);
}
