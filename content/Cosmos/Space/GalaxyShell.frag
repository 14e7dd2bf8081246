// A disc of young stars around a warm centre of old ones. The seed chooses its form: two arms, a bar with arms, many short arms, a ring, or an old galaxy
// without gas. The arms are weaker in layers farther from the middle one.
#include "Rendering/Common.glsl"
#include "Rendering/Stars.glsl"
in vec2 p;
flat in vec4 light;
flat in float own, halfway, starTurn;
out vec4 o;
uniform sampler2D noise;
uniform float time;

void main()
{
    float r = length(p);
    if (r > 1.0) discard;
    float form = fract(own * 7.31), isBarred = step(0.28, form) * step(form, 0.50), isTufted = step(0.50, form) * step(form, 0.66);
    float isRing = step(0.66, form) * step(form, 0.84), isOld = step(0.84, form);
    float turned = own * 40.0 - time * 0.01, depth = log(max(r, mix(0.03, 0.27, isBarred))), around = (atan(p.y, p.x) + turned) / 6.2831853;
    vec3 wide = textureLod(noise, p * 0.30 + own * 5.0, 0.0).rgb;
    vec3 fine = textureLod(noise, vec2(around * 2.0 + depth * 0.62, depth * 0.5 + own) + (wide.rb - 0.5) * 0.2, 0.0).rgb;
    float arms = 0.5 + 0.5 * cos(around * mix(12.5663706, 31.4159265, isTufted) + depth * mix(3.9, 6.5, isTufted) + (wide.b - 0.5) * mix(1.8, 5.0, isTufted));
    float soft = (1.0 - r) * (1.0 - r), dense = halfway / 0.24, fall = exp2(-r / max(halfway, 0.03));
    float hoop = 0.0, inBar = 0.0;
    if (isRing > 0.0)
    {
        hoop = exp(-(r - 0.56) * (r - 0.56) * 130.0) * dense * 0.55;
        fall = hoop + fall * 0.10;
        arms = 0.55 + 0.45 * fine.r;
    }
    if (isBarred > 0.0)
    {
        float barTurn = log(0.27) * 1.95 + turned;
        vec2 bar = mat2(cos(barTurn), -sin(barTurn), sin(barTurn), cos(barTurn)) * p;
        fall *= 1.0 - 0.85 * smoothstep(0.36, 0.20, r);
        inBar = exp(-bar.y * bar.y * 420.0 - bar.x * bar.x * 26.0) * 0.09 * dense;
    }

    float lane = smoothstep(0.62, 0.34, fine.b) * smoothstep(0.06, 0.2, r);
    float gas = (0.05 + arms * arms * (0.25 + 1.5 * fine.r * fine.r)) * (1.0 - 0.8 * lane);
    vec3 young = mix(light.rgb, mix(vec3(0.20, 0.75, 0.80), vec3(0.85, 0.42, 0.95), step(0.5, fract(own * 3.7))), 0.55 * step(0.4, fract(own * 17.3)));
    vec3 c = young * fall * gas * smoothstep(0.0, 0.16, r) * 1.5 + vec3(1.0, 0.25, 0.42) * fall * arms * smoothstep(0.60, 0.9, fine.r) * 0.8;
    c *= 1.0 - isOld;

    // Old stars are golden, and dust darkens them. An old galaxy has a broad lane of dust in front of its middle.
    float veil = 1.0;
    if (r < mix(0.30, 0.55, isOld))
    {
        vec3 dust = textureLod(noise, p * 1.7 + (fine.rb - 0.5) * 0.12 + own * 3.0, 0.0).rgb;
        float across = dot(p, vec2(sin(own * 50.0), cos(own * 50.0))) + (wide.r - 0.5) * 0.16 + (dust.b - 0.5) * 0.10;
        veil -= mix(0.65 * smoothstep(0.50, 0.75, dust.g) * smoothstep(0.02, 0.10, r), 0.94 * exp(-across * across * 420.0), isOld);
    }
    c += vec3(1.0, 0.56, 0.24) * (inBar * 0.8 + exp(-r * 12.0) * 0.18 + isOld * exp(-r * 6.5) * 0.20) * veil;
    c += vec3(1.0, 0.82, 0.62) * exp(-r * r * 800.0) * 0.30 * mix(1.0, veil, isOld);

    float turn = starTurn + turned;
    vec2 at = mat2(cos(turn), -sin(turn), sin(turn), cos(turn)) * p;
    c += starlight(stars(at * 34.0, 0.45, 0.24)) * (0.15 + mix(arms, 0.25, isOld) * mix(1.0, 3.0 * hoop + 0.1, isRing)) * soft * 2.6;
    o = vec4(c * min(1.0, soft * 5.0) * light.w, 0.0);
}
