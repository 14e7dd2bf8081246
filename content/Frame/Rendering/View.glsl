// Where a point of the world appears. In the picture of a layer everything hangs down with the ground, as GravityWellManager reckons it.
#include "Rendering/Picture.glsl"
#include "Space/GravityWells.glsl"
uniform float sinks; // 1 in such a picture
const float groundSoft = 1.4; // the wells of the ground are wider than those of space
const float mostSink = 13.0, halfSink = 7.5; // however heavy it is what stands there, the ground does not tear

float sinkOf(float fall) { return mostSink * fall / (fall + halfSink); }

// How much of the slope of the wells the ground has there.
float steepness(float fall) { return mostSink * halfSink / ((fall + halfSink) * (fall + halfSink)); }

vec3 sunk(vec3 place)
{
    if (sinks > 0.0) place.y -= sinkOf(wellAt(place.xz, groundSoft).fall);
    return place;
}
