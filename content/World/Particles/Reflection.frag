// The reflection of a particle in the glass of the ground.
#include "Rendering/Sprite.glsl"

void main()
{
    float k = sat(1.0 - dot(q, q) / (reach * reach));
    show(vec4(colour * k * (0.35 + 0.65 * k) * glow, 0.0));
}
