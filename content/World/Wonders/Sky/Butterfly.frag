// A butterfly: two moving wings of gas that a pair of stars has ejected.
#include "Wonders/Sky/Gas.glsl"

void main()
{
    vec2 p = mat2(0.90, 0.44, -0.44, 0.90) * q;
    float flap = 1.0 + (0.05 + 0.09 * free.w) * sin(phase * 0.8), x = abs(p.x) * 1.12, y = p.y / flap;
    vec3 wide = gas(p * 0.33 + 0.7), fine = gas(vec2(x, y) * vec2(0.7, 1.0) + (wide.rb - 0.5) * 0.40 - vec2(phase * 0.0012, 0.0));
    vec3 vein = gas(vec2(atan(y, x + 0.02) * 1.3, x * 0.35 - phase * 0.001));
    float frayed = x + (fine.r - 0.5) * 0.30 + (wide.r - 0.5) * 0.20, tip = smoothstep(0.94, 0.62, frayed);
    float width = 0.03 + 0.70 * pow(x, 0.75) * sqrt(max(0.0, 1.0 - x * x * 0.9));
    float across = abs(y) / width + (wide.r - 0.5) * 0.50 * smoothstep(0.0, 0.4, x) + (fine.r - 0.5) * 0.30;
    float wing = smoothstep(1.06, 0.70, across) * tip, rim = (bell(across - 0.84, 0.13) + bell(frayed - 0.76, 0.07)) * smoothstep(0.04, 0.30, x);
    vec3 c = mix(free.rgb, colour, smoothstep(0.05, 0.62, x + (fine.b - 0.5) * 0.3));
    vec3 edge = mix(c, vec3(1.0, 0.80, 0.90), 0.30) * rim * tip * (0.06 + 1.3 * threads(wide, fine));
    c = c * wing * (0.06 + 0.55 * fine.r * fine.r + 1.5 * vein.g * vein.g * vein.g) + edge;
    float waist = length(p * vec2(1.0, 0.55));
    c += vec3(1.3, 1.0, 0.8) * (bell(waist, 0.022) * 2.2 + bell(waist, 0.08) * 0.4);
    glowAs(c, wing * 0.30 * fine.r);
}
