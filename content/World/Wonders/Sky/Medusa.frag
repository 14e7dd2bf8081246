// A swimming medusa: the wave of gas in front of a fast star, and the trail behind it.
#include "Wonders/Sky/Gas.glsl"

void main()
{
    float squeeze = 1.0 + (0.04 + 0.06 * free.w) * sin(phase * 0.9);
    vec2 p = mat2(0.86, -0.51, 0.51, 0.86) * q - vec2(0.0, 0.24);
    p.x *= squeeze;
    vec3 wide = gas(p * 0.30 + 0.55), grain = gas(p * 0.9 + (wide.rb - 0.5) * 0.4 + phase * 0.0008);
    float r = length(p * vec2(1.0, 1.12)) / 0.56 + (wide.r - 0.5) * 0.12 + (grain.r - 0.5) * 0.05, around = atan(p.x, p.y + 0.25);
    float above = smoothstep(-0.16, 0.10, p.y + 0.05 * cos(around * 13.0) + (grain.r - 0.5) * 0.12);
    vec3 skin = gas(vec2(around * 0.8, r * 0.5 - phase * 0.0015) + (wide.rb - 0.5) * 0.15);
    float rim = bell(r - 0.94, 0.028) + 0.32 * bell(r - 0.86, 0.10), dome = smoothstep(1.0, 0.86, r);
    vec3 c = colour * above * (rim * (0.25 + 1.5 * grain.r * grain.r) + dome * (0.03 + 0.35 * r * r * skin.g * skin.g + 0.45 * threads(wide, grain)));
    c += free.rgb * above * dome * bell(length(p - vec2(0.0, 0.08)), 0.16) * (0.15 + 0.9 * skin.g * skin.g);

    // The ends of the arms sway most.
    float down = max(0.0, 0.04 - p.y), sway = 0.13 * down * sin(down * 7.0 - phase * 0.9) + 0.07 * down * sin(down * 15.0 + p.x * 3.0 - phase * 0.6);
    float x = (p.x + sway) / (0.46 - 0.16 * down);
    vec3 strands = gas(vec2(x * 0.9 + 0.2, down * 0.05));
    float arms = smoothstep(0.56, 0.95, strands.g) * smoothstep(1.0, 0.55, abs(x)) * smoothstep(0.0, 0.10, down) * smoothstep(1.12, 0.20, down);
    c += mix(colour, free.rgb, sat(down * 1.6)) * arms * (0.7 + 2.2 * grain.r * grain.r);
    glowAs(c, above * (rim + 0.35 * dome) * 0.3);
}
