// An eye: gas that a star has ejected, in rings with fine lashes. It opens wide for a visitor.
#include "Wonders/Sky/Gas.glsl"

void main()
{
    vec2 p = mat2(0.94, -0.34, 0.34, 0.94) * q * vec2(1.0, mix(1.75, 1.20, free.w));
    float r = length(p), around = atan(p.y, p.x) / circle;
    vec3 wide = gas(q * 0.31 + 0.4), fine = gas(q * 0.95 + (wide.rb - 0.5) * 0.35 + phase * 0.0008);
    vec3 lash = gas(vec2(around * 7.0 + wide.r * 0.10, r * 0.42 - phase * 0.0022));
    float pupil = 0.17 + 0.11 * free.w + 0.008 * sin(phase * 0.9), far = r + (wide.r - 0.5) * 0.16 + (lash.r - 0.5) * 0.06;
    float iris = smoothstep(pupil, pupil + 0.13, far) * smoothstep(0.60, 0.40, far), lid = bell(far - 0.58, 0.12), veil = bell(far - 0.80, 0.13);
    vec3 c = free.rgb * iris * (0.20 + 1.1 * lash.g * lash.g + 0.5 * fine.r * fine.r);
    c += colour * lid * (0.25 + 0.9 * fine.r * fine.r + 1.3 * threads(wide, fine));
    c += vec3(1.0, 0.10, 0.20) * veil * (0.05 + 0.55 * lash.r * lash.r * lash.g + 0.5 * threads(wide, lash));
    c += free.rgb * 0.10 * smoothstep(0.55, 0.0, r) + vec3(0.8, 0.95, 1.2) * (bell(r, 0.022) * 2.5 + bell(r, 0.07) * 0.35);
    glowAs(c, 0.30 * (iris + lid) * fine.r);
}
