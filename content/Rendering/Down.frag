// Halves the picture; the first time only what is brighter than the threshold stays.
#include "Rendering/Common.glsl"
in vec2 uv;
out vec4 o;
uniform sampler2D scene;
uniform vec2 texel;
uniform float threshold;

void main()
{
    vec3 light = texture(scene, uv).rgb * 4.0
        + texture(scene, uv - texel).rgb + texture(scene, uv + texel).rgb
        + texture(scene, uv + texel * vec2(-1, 1)).rgb + texture(scene, uv + texel * vec2(1, -1)).rgb;
    light *= 0.125;
    if (threshold > 0.0)
    {
        float most = max(light.r, max(light.g, light.b));
        light = min(light * sat((most - threshold) / (most + 0.001)), vec3(12.0));
    }
    o = vec4(light, 1.0);
}
