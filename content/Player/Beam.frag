// A thin line that grows stronger towards what it draws in.
#include "Rendering/Strand.glsl"

void main()
{
    float width = mix(0.10, 0.35, q.x);
    o = vec4(mix(from, to, q.x) * exp(-q.y * q.y / (width * width)) * pow(q.x, 1.5) * smoothstep(1.0, 0.97, q.x) * strength, 0.0);
}
