#include "Particles/Ball.glsl"

void main()
{
    float breath = 0.85 + 0.15 * sin(phase * 2.3);
    show(over(ball(q, 1.0, colour, 1.0), vec4(colour * halo(length(q)) * glow * breath, 0.0)));
}
