// Blurs along edges, where neighbours differ in brightness.
in vec2 uv;
out vec4 o;
uniform sampler2D scene;
uniform vec2 texel;

void main()
{
    vec4 middle = texture(scene, uv);
    float nw = texture(scene, uv + texel * vec2(-1, 1)).a, ne = texture(scene, uv + texel).a;
    float sw = texture(scene, uv - texel).a, se = texture(scene, uv + texel * vec2(1, -1)).a;
    float low = min(middle.a, min(min(nw, ne), min(sw, se))), high = max(middle.a, max(max(nw, ne), max(sw, se)));
    if (high - low < max(0.05, high * 0.14))
    {
        o = vec4(middle.rgb, 1.0);
        return;
    }

    vec2 way = vec2((nw + ne) - (sw + se), (sw + nw) - (se + ne));
    float steep = min(abs(way.x), abs(way.y)) + max((nw + ne + sw + se) * 0.03125, 0.0078125);
    way = clamp(way / steep, -8.0, 8.0) * texel;
    vec3 near = 0.5 * (texture(scene, uv - way / 6.0).rgb + texture(scene, uv + way / 6.0).rgb);
    vec3 wide = near * 0.5 + 0.25 * (texture(scene, uv - way * 0.5).rgb + texture(scene, uv + way * 0.5).rgb);
    float brightness = dot(wide, vec3(0.299, 0.587, 0.114));
    o = vec4(brightness < low || brightness > high ? near : wide, 1.0);
}
