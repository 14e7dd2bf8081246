in vec2 at;
in vec4 seen;
flat in vec2 halfSize;
flat in vec4 shape, extra, top, bottom, edge;

uniform sampler2D signs;
uniform sampler2D picture;

out vec4 colour;

float roundedBox(vec2 point, vec2 size, float radius)
{
    vec2 d = abs(point) - size + radius;
    return min(max(d.x, d.y), 0.0) + length(max(d, 0.0)) - radius;
}

vec4 premultiplied(vec4 c) { return vec4(c.rgb * c.a, c.a); }

void main()
{
    int kind = int(shape.w + 0.5);
    float pixel = max(length(dFdx(at)), length(dFdy(at)));      // size of a screen pixel in units of the quad
    float down = clamp((at.y + halfSize.y) / (2.0 * halfSize.y), 0.0, 1.0);

    if (kind == 2)                                              // letter or sign
    {
        vec2 place = mix(extra.xy, extra.zw, (at + halfSize) / (2.0 * halfSize));
        float widest = 0.5 * (shape.x - pixel);                  // The atlas has no distances beyond this.
        float d = (texture(signs, place).r - 0.5) * shape.x + min(shape.z, widest);
        vec4 c = premultiplied(mix(top, bottom, smoothstep(0.25, 0.75, down))) * clamp(d / pixel + 0.5, 0.0, 1.0);
        if (shape.y > 0.0) c += premultiplied(edge) * clamp((d + min(shape.y, widest)) / pixel + 0.5, 0.0, 1.0) * (1.0 - c.a);
        colour = c;
    }
    else if (kind == 0)                                         // surface
    {
        float d = roundedBox(at, halfSize, shape.x) / pixel;
        float height = at.y + halfSize.y;
        vec4 c = mix(top, bottom, down);
        c.rgb += extra.x * clamp(1.0 - height / max(extra.y, 1.0), 0.0, 1.0);
        float border = shape.y > 0.0 ? clamp(d + shape.y / pixel + 0.5, 0.0, 1.0) * edge.a * (1.0 - extra.z * down) : 0.0;
        c = vec4(mix(c.rgb, edge.rgb, border), max(c.a, border * 0.95));
        colour = premultiplied(c) * clamp(0.5 - d, 0.0, 1.0);
    }
    else if (kind == 1)                                         // shadow or glow
    {
        float d = roundedBox(at, halfSize, shape.x);
        float cover = smoothstep(0.0, 1.0, 0.5 - d / (2.0 * shape.z));
        if (extra.x > 0.5) cover *= clamp(d / pixel + 0.5, 0.0, 1.0);
        colour = vec4(top.rgb, 1.0 - extra.y) * top.a * cover;
    }
    else if (kind == 3)                                         // part of a ring
    {
        const float turn = 6.2831853;
        float radius = halfSize.x - extra.z * 0.5;
        float angle = fract(atan(at.x, -at.y) / turn - extra.x + 1.0);
        float across = (abs(length(at) - radius) - extra.z * 0.5) / pixel;
        float along = angle / max(extra.y, 0.0001);
        float cover = clamp(0.5 - across, 0.0, 1.0) * clamp((extra.y - angle) * turn * radius / pixel + 0.5, 0.0, 1.0);
        if (extra.y < 0.999)
        {
            vec2 ends = (extra.x + vec2(0.0, extra.y)) * turn;
            float start = length(at - radius * vec2(sin(ends.x), -cos(ends.x)));
            float end = length(at - radius * vec2(sin(ends.y), -cos(ends.y)));
            cover = max(cover, clamp(0.5 + (extra.z * 0.5 - min(start, end)) / pixel, 0.0, 1.0));
            if (along > 1.0) along = angle > 0.5 + extra.y * 0.5 ? 0.0 : 1.0;
        }

        colour = premultiplied(mix(top, bottom, clamp(along, 0.0, 1.0))) * cover;
    }
    else                                                        // picture
    {
        vec2 place = mix(extra.xy, extra.zw, (at + halfSize) / (2.0 * halfSize));
        float inside = shape.x > 0.0 ? clamp(0.5 - roundedBox(at, halfSize, shape.x) / pixel, 0.0, 1.0) : 1.0;
        colour = texture(picture, place) * vec4(top.rgb, 1.0) * top.a * inside;
    }

    colour *= clamp(min(min(seen.x, seen.y), min(seen.z, seen.w)), 0.0, 1.0);
}
