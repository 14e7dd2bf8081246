// The regions of the ground, each with its own colours and movement: a calm one with long waves, a stormy one with lightning
// below, and a woven one with light in its seams. They are larger further out. Between them is the same ground as in the middle.
uniform vec3 lowColour, middleColour, hotColour, coreColour;
uniform vec3 calmLow, calmMiddle, calmHot, stormLow, stormMiddle, stormHot, wovenLow, wovenMiddle, wovenHot;

struct Land
{
    vec3 low, middle, hot, core;
    vec3 share; // shares of calm, stormy and woven ground
};

// Land.cs contains the same formula.
Land landAt(vec2 p)
{
    p += 24.0 * sin(p.yx * 0.017 + vec2(0.0, 1.7));
    p *= 0.00785 / sqrt(1.0 + length(p) / 150.0);
    vec3 wave = sin(vec3(0.7071 * (p.x - p.y), 0.2588 * p.x + 0.9659 * p.y, -0.9659 * p.x - 0.2588 * p.y));
    vec3 share = smoothstep(0.25, 0.62, wave) * smoothstep(-0.10, 0.24, wave - max(wave.yzx, wave.zxy));
    float home = 1.0 - share.x - share.y - share.z;
    vec3 hot = hotColour * home + calmHot * share.x + stormHot * share.y + wovenHot * share.z;
    return Land(
        lowColour * home + calmLow * share.x + stormLow * share.y + wovenLow * share.z,
        middleColour * home + calmMiddle * share.x + stormMiddle * share.y + wovenMiddle * share.z,
        hot, mix(hot * 0.5 + 0.5, coreColour, home), share);
}

float swellAt(vec2 p, float time)
{
    float wave = 0.5 + 0.5 * sin((p.x + p.y) * 0.045 + 1.4 * sin((p.x - p.y) * 0.021 + time * 0.11) - time * 0.55);
    return wave * wave * wave;
}

// Lightning that flashes at random places and fades.
float lightningAt(vec2 p, float time)
{
    const float size = 90.0;
    float light = 0.0;
    for (int i = 0; i < 2; i++)
    {
        vec2 at = p / size + 0.5 * float(i), cell = floor(at);
        float since = time * 0.21 + 7.0 * hash(cell + 31.0 * float(i)), age = fract(since);
        vec2 way = at - cell - 0.5 - 0.2 * vec2(sin(floor(since) * 2.4), cos(floor(since) * 4.1));
        float near = max(0.0, 1.0 - dot(way, way) * 9.0);
        light += near * near * smoothstep(0.0, 0.04, age) * exp(-age * 6.0);
    }

    return light;
}
