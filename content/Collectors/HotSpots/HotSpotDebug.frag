// Three rings. The widest marks the border of a hot spot.
#include "Rendering/Mark.glsl"
const float width = 0.3;

void main()
{
    float r = length(q), line = ring(r, 0.33, width) + ring(r, 0.65, width) + ring(r, 0.98, width);
    o = vec4(colour * line * strength, 0.0);
}
