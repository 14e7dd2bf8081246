// Light that spirals into a white core. The noise follows the turns, so that the arms never repeat.
#include "Rendering/Mark.glsl"
uniform sampler2D noise;

void main()
{
    float r = length(q), soft = fwidth(r), turned = turn(), depth = log(max(r, 0.02)), s = time * 0.35;
    float n = textureLod(noise, vec2(turned * 3.0 + depth * 0.55 + s * 0.30, depth * 0.42 + s * 0.55), 1.0).g * 0.62
            + textureLod(noise, vec2(turned * 2.0 + depth * 0.85 + s * 0.18, depth * 0.75 + s * 0.9), 1.0).g * 0.5;
    float arms = pow(0.5 + 0.5 * sin(turned * 18.8495559 + depth * 7.5 + s * 6.0 + n * 2.2), 2.2);
    float flow = pow(sat(n), 2.2) * (0.35 + 1.5 * arms);

    vec3 c = mix(vec3(0.05, 0.28, 1.25), vec3(0.62, 0.10, 1.25), smoothstep(0.25, 0.85, r + 0.2 * (n - 0.5))) * flow * 0.95;
    c += vec3(0.35, 1.1, 1.7) * flow * flow * exp(-r * 3.6) * 1.6;
    c += vec3(1.2, 1.9, 2.6) * exp(-r * r * 60.0) * 1.5;
    c += vec3(0.30, 0.55, 1.9) * exp(-pow((r - 0.86) * 16.0, 2.0)) * (0.35 + 0.7 * flow);
    c = mix(vec3(dot(c, vec3(0.3, 0.5, 0.2))), c, 1.25);
    float line = smoothstep(0.016 + soft, 0.016, abs(r - 0.945));
    c += vec3(0.10, 1.15, 1.75) * (line * 1.6 + exp(-abs(r - 0.945) * 42.0) * 0.35);
    float cover = max(smoothstep(1.0, 0.72, r), line);
    o = vec4(max(c, 0.0) * cover * strength * 0.72, cover * 0.92);
}
