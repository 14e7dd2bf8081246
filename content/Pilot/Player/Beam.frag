// A thin bright line with a faint glow. It fades towards the pilot, whom many beams would hide.
#include "Rendering/Strand.glsl"

void main()
{
    float y = q.y * q.y, ends = smoothstep(0.05, 0.95, q.x) * smoothstep(1.0, 0.96, q.x), core = exp(-y * 60.0);
    o = vec4((to * core * 1.4 + to * exp(-y * 8.0) * 0.16) * ends * strength, core * 0.6 * ends * strength);
}
