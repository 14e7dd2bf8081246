// The glow along the orbit of a settled planet, and ships that fly on both sides of it. dashes: half width in pixels, number of ships on each side,
// their speed in turns per second.
#include "Rendering/Common.glsl"
in float across, turned;
flat in vec3 colour;
flat in float strength, width;
flat in vec4 dashes, flight;
out vec4 o;
uniform float time;

void main()
{
    float near = sat(1.0 - abs(across) / width), side = sign(across);
    float turn = turned / 6.2831853, pixel = length(vec2(dFdx(turn), dFdy(turn))); // turns in a pixel
    float behind = fract((turn * -side + time * dashes.z) * dashes.y) / (dashes.y * pixel); // distance to the next ship ahead, in pixels
    float aside = abs(across) - 3.5;
    float ship = exp(-0.4 * (behind * behind + aside * aside)) * 1.8 + exp(-behind * 0.08 - aside * aside * 0.5) * 0.25;
    o = vec4(colour * near * near * strength + mix(colour, vec3(1.0), 0.5) * ship * near, 0.0);
}
