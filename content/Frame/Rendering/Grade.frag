// Converts light to display colours. Alpha contains the brightness, which is used to find edges.
#include "Rendering/Common.glsl"
in vec2 uv;
out vec4 o;
uniform sampler2D scene, glow;
uniform float bloom, blur, exposure, vignette, brightness, time;
uniform vec3 shadow;

// Negative light, such as the shadow of a black hole, stays black even with glow around it.
vec3 film(vec3 x)
{
    x = max(x, 0.0);
    return clamp(x * (2.51 * x + 0.03) / (x * (2.43 * x + 0.59) + 0.14), 0.0, 1.0);
}

void main()
{
    vec3 soft = texture(glow, uv).rgb;
    vec3 c = mix(texture(scene, uv).rgb, soft / 3.19, blur) + soft * bloom;
    c *= exposure * (1.0 - vignette * smoothstep(0.18, 0.75, length((uv - 0.5) * vec2(1.0, 0.85))));
    c = pow(film(c), vec3(1.0 / 2.2));
    c = mix(c, c * c * (3.0 - 2.0 * c), 0.22);
    c += shadow * (1.0 - c) * (1.0 - c) * 0.5;
    c *= brightness;
    c += (hash(gl_FragCoord.xy + fract(time) * 61.0) - 0.5) / 255.0;
    o = vec4(c, dot(c, vec3(0.299, 0.587, 0.114)));
}
