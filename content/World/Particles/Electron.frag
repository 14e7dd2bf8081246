// A small ball with a line of its orbit.
#include "Particles/Ball.glsl"

void main()
{
    float turn = phase * 0.4;
    vec2 u = mat2(cos(turn), -sin(turn), sin(turn), cos(turn)) * q;
    float line = smoothstep(0.16, 0.02, abs(length(u * vec2(1.0, 2.6)) - 1.75));
    show(over(ball(q, 0.92, colour * 0.9, 0.55), vec4(colour * (halo(length(q)) * glow + line * 0.7), 0.0)));
}
