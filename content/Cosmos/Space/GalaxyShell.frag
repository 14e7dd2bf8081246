// Two arms of young stars around a warm centre of old ones. The arms are weaker in layers farther from the middle one.
#include "Rendering/Common.glsl"
#include "Rendering/Stars.glsl"
in vec2 p;
flat in vec4 light;
flat in float own, halfway, starTurn, extraTurn;
out vec4 o;
uniform sampler2D noise;
uniform float time;

void main()
{
    float r = length(p);
    if (r > 1.0) discard;
    float turned = own * 40.0 - time * 0.01 - extraTurn, depth = log(max(r, 0.03)), around = (atan(p.y, p.x) + turned) / 6.2831853;
    vec3 wide = textureLod(noise, p * 0.30 + own * 5.0, 0.0).rgb;
    vec3 fine = textureLod(noise, vec2(around * 2.0 + depth * 0.62, depth * 0.5 + own) + (wide.rb - 0.5) * 0.2, 0.0).rgb;
    float arms = 0.5 + 0.5 * cos(around * 12.5663706 + depth * 3.9 + (wide.b - 0.5) * 1.8);
    float soft = (1.0 - r) * (1.0 - r), fall = exp2(-r / max(halfway, 0.03)), lane = smoothstep(0.62, 0.34, fine.b) * smoothstep(0.06, 0.2, r);
    float gas = (0.05 + arms * arms * (0.25 + 1.5 * fine.r * fine.r)) * (1.0 - 0.8 * lane);
    vec3 c = light.rgb * fall * gas * smoothstep(0.0, 0.16, r) * 1.5 + vec3(1.0, 0.25, 0.42) * fall * arms * smoothstep(0.60, 0.9, fine.r) * 0.8;
    c += vec3(1.0, 0.70, 0.40) * (exp(-r * r * 130.0) * 0.30 + exp(-r * 12.0) * 0.10);

    float turn = starTurn + turned;
    vec2 at = mat2(cos(turn), -sin(turn), sin(turn), cos(turn)) * p;
    c += starlight(stars(at * 34.0, 0.45, 0.24)) * (0.15 + arms) * soft * 2.6;
    o = vec4(c * min(1.0, soft * 5.0) * light.w, 0.0);
}
