// The ground. Everything that changes slowly across it is calculated at the vertices of a fine grid.
#include "Rendering/Common.glsl"
#include "Rendering/View.glsl"
#include "Ground/Sights.glsl"
#include "Ground/Lands.glsl"
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 a; // centre, half the size
uniform vec4 lights[8];       // position, reach
uniform vec4 lightColours[8];
uniform float time;
uniform vec4 wake[8];         // traces of moving objects: x, z, push, heat
uniform sampler2D noise;
uniform sampler2D _HeatMapMain; // heat of the layer around the player
uniform vec2 _WorldSize, _WorldCenter; // size and corner of the heat map
uniform vec3 warmColour;
uniform vec2 haze;
uniform vec4 _PlayerWorldPosition;
const float wakeReach = 15.0;
const vec2 start = vec2(55.0, 12.0); // offset of the noise, so that the game begins at a lively place
const float softness = 12.0; // smooths the heat, which would otherwise show the cells of the grid
const float depth = 9.8; // depth of the plasma below the glass
const vec2 lit = vec2(0.0, 1.0); // direction to the main lamp

out vec3 place;
out vec2 below; // the point of the plasma that is visible here
out vec2 wide;  // the slowest noise
flat out vec2 flow; // movement of the faster noise
out vec3 light;
out vec3 stir; // push in x and z, heat
out vec2 near;  // closeness to the player from 0 to 1: for a small and for a large radius
out vec2 grain;  // where a landmark's noise is read
out vec4 sight;  // light of a landmark, share of plasma that it covers
out vec3 low, middle, hot, core; // colours of the region
// Shade on slopes, share that is hidden by haze, mip level of the noise (distant noise would flicker otherwise),
// and amount of light in the seams.
out vec4 state;

// The plasma's own light, which changes across distances much wider than the picture.
vec3 shine(vec2 p, Land land)
{
    float warm = 0.5 + 0.5 * sin(p.x * 0.021 + 1.9 * sin(p.y * 0.013 + time * 0.021) + time * 0.035);
    float hot = 0.5 + 0.5 * sin(p.y * 0.027 - 1.6 * sin(p.x * 0.015 - time * 0.017) + 2.1);
    return land.low * 0.7 + land.middle * warm * 0.10 + land.hot * hot * hot * warm * 0.08;
}

float heatAt(vec2 at) { return smoothstep(0.70, 0.95, textureLod(_HeatMapMain, at, 0.0).r); }

// Additional light around fields. There is none near the singularity.
vec3 warmth(vec2 p)
{
    vec2 at = (p - _WorldCenter) / max(_WorldSize, 1.0), edge = smoothstep(0.0, 0.08, at) * smoothstep(1.0, 0.92, at);
    vec4 beside = vec4(softness, 0.0, -softness, 0.0) / max(_WorldSize.x, 1.0);
    float heat = (2.0 * heatAt(at) + heatAt(at + beside.xy) + heatAt(at + beside.yx) + heatAt(at + beside.zy) + heatAt(at + beside.yz)) / 6.0;
    return warmColour * 2.0 * heat * edge.x * edge.y * smoothstep(60.0, 90.0, length(p)) * step(1.0, _WorldSize.x);
}

// The plasma moves only in small circles, so that players can recognise places.
vec2 circling(float radius, float pace) { return radius * vec2(sin(time * pace), cos(time * pace) - 1.0); }

void main()
{
    place = vec3(a.x + position.x * a.w, a.y, a.z + position.y * a.w);
    Land land = landAt(place.xz);
    low = land.low;
    middle = land.middle;
    hot = land.hot;
    core = land.core;

    // The ground is darker far from the player, and also directly below, where the pilot must stand out.
    vec2 away = place.xz - _PlayerWorldPosition.xz;
    near = exp(-dot(away, away) / vec2(882.0, 9000.0));
    float calm = place.y > -1.0 ? mix(0.34, 0.74, near.y) * (1.0 - 0.25 * near.x) : 1.0;

    light = (shine(place.xz, land) + warmth(place.xz)) * calm;
    for (int i = 0; i < 8; i++)
    {
        if (lights[i].w <= 0.0) continue;
        vec3 way = lights[i].xyz - place;
        float k = 1.0 / (1.0 + dot(way, way) / (lights[i].w * lights[i].w) * 6.0);
        light += lightColours[i].rgb * k * k;
    }

    stir = vec3(0);
    for (int i = 0; i < 8; i++)
    {
        vec2 way = (place.xz - wake[i].xy) / wakeReach;
        float k = exp(-dot(way, way) * 1.6);
        stir += vec3(way * wake[i].z, wake[i].w) * k;
    }

    stir.z = min(stir.z, 0.16); // overlapping traces must not become too bright
    if (land.share.x > 0.0) light += land.hot * swellAt(place.xz, time) * land.share.x * 0.25;
    if (land.share.y > 0.0)
    {
        float flash = lightningAt(place.xz, time) * land.share.y;
        stir.z += flash * 1.7;
        light += land.hot * flash * 0.45;
    }

    float mist = haze.y > 0.0 ? 0.85 * smoothstep(haze.x, haze.y, distance(place, eye)) : 0.0;
    float blur = log2(distance(place, eye) / 600.0);

    vec3 shown = place;
    float shade = calm;
    if (sinks > 0.0)
    {
        Well well = wellAt(place.xz, groundSoft);
        shown.y -= sinkOf(well.fall);
        shade *= max(0.0, 1.0 + dot(well.slope, lit) * steepness(well.fall));
    }

    state = vec4(shade, mist, blur, land.share.z);
    vec3 look = normalize(shown - eye);
    vec2 under = place.xz + look.xz / max(0.2, -look.y) * depth - stir.xy;
    below = under / 7.0 + start;
    wide = textureLod(noise, below * 0.0085 + circling(0.03, 0.04), 0.0).rb;
    flow = circling(0.04, -0.06);

    Sight seen = sightAt(under, time);
    grain = seen.grain;
    sight = vec4(seen.colour, seen.cover) * step(-1.0, place.y);
    light += sight.rgb * 0.05;
    gl_Position = inPicture(shown);
}
