// Gravity wells, which bend the ground of a layer and the sheet of space.
uniform vec4 _GravityWellPoints[32]; // x, z, reach, depth
uniform int _GravityWellPointsCount;

struct Well
{
    float fall;  // distance below the plane
    vec2 slope;  // slope of the fall in x and z
    float depth; // closeness of the nearest well, from 0 to 1
};

// soft: factor on the width of all wells.
Well wellAt(vec2 place, float soft)
{
    Well well = Well(0.0, vec2(0.0), 0.0);
    for (int i = 0; i < min(_GravityWellPointsCount, 32); i++)
    {
        vec4 point = _GravityWellPoints[i];
        if (point.z <= 0.0) continue;
        point.z *= soft;
        vec2 away = (place - point.xy) / point.z;
        float k = 1.0 / (1.0 + dot(away, away) * 0.9);
        well.fall += point.w * 0.55 * k * k;
        well.slope -= point.w * 1.98 * k * k * k * away / point.z;
        well.depth = max(well.depth, k);
    }

    return well;
}
