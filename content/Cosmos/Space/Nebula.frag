// A nebula with a hollow that its young stars have blown free. colour: gas near the stars; free: colour of the outer gas, seed.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;

void main()
{
    float edge = 1.0 - dot(q, q);
    if (edge < 0.0) discard;
    float own = free.w, turned = own * 6.2831853 + (own < 0.5 ? 0.9 : -0.9) * length(q); // A whirl.
    vec2 p = mat2(cos(turned), -sin(turned), sin(turned), cos(turned)) * q;
    p += 0.07 * sin(p.yx * 5.5 + own * 40.0); // Bends all straight lines.
    vec3 wide = textureLod(noise, p * 0.17 + own * 7.3, 0.0).rgb;
    vec3 middle = textureLod(noise, p * 0.40 + own * 3.1 + (wide.rb - 0.5) * 0.5, 0.0).rgb;
    vec3 fine = textureLod(noise, p * 1.05 + (wide.rb - 0.5) * 0.7 + (middle.rb - 0.5) * 0.45 + phase * 0.0006, 0.0).rgb;

    float far = length(p * vec2(1.0, 1.25)) * 1.15 + (wide.r - 0.5) * 0.9 + (middle.b - 0.5) * 0.5;
    float body = smoothstep(1.0, 0.30, far), hollow = smoothstep(0.06, 0.42, far + (fine.r - 0.5) * 0.3);
    float cloud = smoothstep(0.26, 0.86, middle.r * 0.5 + fine.r * 0.5), thread = smoothstep(0.42, 1.0, fine.g * 0.66 + middle.g * 0.40);
    float dust = smoothstep(0.50, 0.26, fine.b * 0.5 + middle.b * 0.5);
    vec3 c = mix(colour, free.rgb, smoothstep(0.15, 0.62, far));
    c = c * cloud * cloud * (0.25 + 0.9 * hollow) + mix(c, vec3(1.0, 0.80, 0.74), 0.30) * thread * thread * thread * hollow * 1.3;
    c *= body * (1.0 - 0.85 * dust);
    c += colour * 0.10 * exp(-far * far * 9.0);
    float soft = sat(edge * 2.2);
    o = vec4(c * glow * soft, sat(body * (0.35 * cloud + 0.55 * dust * hollow)) * soft * min(glow, 1.0));
}
