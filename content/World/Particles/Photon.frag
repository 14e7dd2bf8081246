// A hot core with four soft rays.
#include "Rendering/Sprite.glsl"

void main()
{
    float r = length(q);
    vec2 u = abs(mat2(0.966, -0.259, 0.259, 0.966) * q);
    float rays = exp(-u.x * 7.0 - u.y * 0.9) + exp(-u.y * 7.0 - u.x * 0.9);
    float core = exp(-r * r * 5.0), twinkle = 0.9 + 0.1 * sin(phase * 2.3);
    show(vec4(colour * (halo(r) * 0.5 + rays * sat(1.0 - r / reach) * 1.3) * glow * twinkle + vec3(1.0, 0.95, 0.8) * core * 2.4, core * 0.6));
}
