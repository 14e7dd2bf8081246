// Converts positions to the picture. In a layer, heavy objects pull down the ground and all above it. GravityWellManager uses the same formula.
#include "Rendering/Picture.glsl"
#include "Space/GravityWells.glsl"
uniform float sinks; // 1 if the ground is pulled down
const float groundSoft = 1.4; // wells in the ground are wider than those in space
const float mostSink = 13.0, halfSink = 7.5; // greatest depth, and the fall at which half of it is reached

float sinkOf(float fall) { return mostSink * fall / (fall + halfSink); }

// Factor from the slope of the wells to that of the ground.
float steepness(float fall) { return mostSink * halfSink / ((fall + halfSink) * (fall + halfSink)); }

vec3 sunk(vec3 place)
{
    if (sinks > 0.0) place.y -= sinkOf(wellAt(place.xz, groundSoft).fall);
    return place;
}
