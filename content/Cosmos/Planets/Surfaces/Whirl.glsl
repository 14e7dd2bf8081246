// Storms that turn the pattern around them.
#include "Planets/Surfaces/Spots.glsl"

struct Whirl
{
    vec2 turned; // add this to a place in the pattern
    vec2 way;    // from the eye, in radii
    float near;  // 0 at the edge and outside, 1 in the eye
    float radius;
};

// size: places for storms per unit of the pattern; share: how many of them have a storm
Whirl whirlAt(vec2 at, float size, float share)
{
    Spot spot = spotAt(at * size, 0.10, 0.30);
    float near = sat(1.0 - length(spot.way)) * step(spot.own, share), angle = 5.0 * near * near;
    vec2 turned = mat2(cos(angle), sin(angle), -sin(angle), cos(angle)) * spot.way;
    return Whirl((turned - spot.way) * spot.radius / size, spot.way, near, spot.radius);
}
