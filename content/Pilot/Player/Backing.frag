// A soft dark area with a calm rim of light behind the pilot, which makes the outline clearer. It also covers particles and beams.
#include "Rendering/Sprite.glsl"

void main()
{
    float k = sat(1.0 - length(q));
    o = vec4(colour * k * (1.0 - k) * glow, k * k * (3.0 - 2.0 * k) * 0.72 * glow);
}
