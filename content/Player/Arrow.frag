// Two wings that point along free.xy, the second one fainter behind the first.
#include "Rendering/Mark.glsl"

float wings(vec2 p, float tip)
{
    float d = abs(p.x + p.y - tip) * 0.7071;
    float ends = smoothstep(0.62, 0.50, p.y);
    return (smoothstep(0.085, 0.055, d) + 0.45 * exp(-d * d * 60.0)) * ends;
}

void main()
{
    vec2 p = vec2(dot(q, free.xy), abs(dot(q, vec2(-free.y, free.x))));
    float pulse = 0.8 + 0.2 * sin(time * 3.0);
    float light = wings(p, 0.62) + 0.45 * pulse * wings(p, 0.18);
    o = vec4(colour * light * strength, 0.0);
}
