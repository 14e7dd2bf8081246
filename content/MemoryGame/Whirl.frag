// A whirl of light below the glass floor. Its middle is dark, so that the cells there are easy to read.
#include "Rendering/Mark.glsl"
uniform sampler2D noise;

void main()
{
    float r = length(q);
    if (r > 1.0) discard;
    float depth = log(max(r, 0.03)), around = turn(), s = time * 0.05;
    float wide = textureLod(noise, vec2(around * 2.0 + depth * 0.7 + s * 0.4, depth * 0.35 + s * 0.5), 0.0).g;
    float fine = textureLod(noise, vec2(around * 3.0 + depth * 1.1 + s * 0.7, depth * 0.9 + s + wide * 0.15), 0.0).g;
    float arms = 0.5 + 0.5 * sin(around * 12.5663706 + depth * 5.0 + s * 4.0 + wide * 3.0);
    float flow = pow(sat(wide * 0.55 + fine * 0.6), 2.4) * (0.30 + 1.3 * arms * arms);
    vec3 c = mix(vec3(0.08, 0.75, 1.5), vec3(0.85, 0.12, 1.3), smoothstep(0.15, 0.75, r + 0.3 * (wide - 0.5)));
    float soft = smoothstep(1.0, 0.45, r) * smoothstep(0.02, 0.30, r);
    o = vec4(c * colour * flow * soft * strength * 2.0, 0.0);
}
