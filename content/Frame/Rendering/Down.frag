// Shrinks the picture. The first pass has a threshold, keeps only brighter light and shrinks to a quarter. Later passes shrink to a half.
#include "Rendering/Common.glsl"
in vec2 uv;
out vec4 o;
uniform sampler2D scene;
uniform vec2 texel;
uniform float threshold;

void main()
{
    vec3 light = texture(scene, uv - texel).rgb + texture(scene, uv + texel).rgb
        + texture(scene, uv + texel * vec2(-1, 1)).rgb + texture(scene, uv + texel * vec2(1, -1)).rgb;
    if (threshold < 0.0)
    {
        o = vec4((light + texture(scene, uv).rgb * 4.0) * 0.125, 1.0);
        return;
    }

    light *= 0.25;
    float most = max(light.r, max(light.g, light.b));
    o = vec4(min(light * sat((most - threshold) / (most + 0.001)), vec3(12.0)), 1.0);
}
