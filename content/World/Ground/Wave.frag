// A wave of light that runs outwards. phase: share of the way, from 0 to 1.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q), left = 1.0 - phase, fine = max(1.0, radius / 500.0); // Large waves are as thin as others.
    float behind = (phase * 0.94 - r) * fine;
    float crest = exp(-behind * behind * 3000.0) + 0.22 * exp(-max(behind, 0.0) * 12.0) * smoothstep(-0.02, 0.02, behind);
    o = vec4(colour * crest * left * left * smoothstep(1.0, 0.9, r) * strength, 0.0);
}
