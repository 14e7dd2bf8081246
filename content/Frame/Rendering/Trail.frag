#include "Rendering/Common.glsl"
in float across, strength;
out vec4 o;
uniform vec3 edgeColour, coreColour;

void main()
{
    float k = sat(1.0 - across * across);
    o = vec4(mix(edgeColour, coreColour, k * k * k * strength) * k * k * strength, 0.0);
}
