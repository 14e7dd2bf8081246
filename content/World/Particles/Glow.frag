// A soft glow.
#include "Rendering/Sprite.glsl"

void main()
{
    float k = sat(1.0 - length(q) / reach);
    show(vec4(colour * k * k * k * glow, 0.0));
}
