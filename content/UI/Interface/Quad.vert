// Each instance is one quad of the interface. Colours are bytes, with the alpha first.
layout(location = 0) in vec2 corner;              // 0 to 1
layout(location = 1) in vec4 instanceRect;        // left, top, width, height
layout(location = 2) in vec4 instanceShape;       // radius, border, softness or weight, kind
layout(location = 3) in vec4 instanceExtra;
layout(location = 4) in vec4 instanceClip;        // left, top, right, bottom
layout(location = 5) in float instanceSpace;
layout(location = 6) in vec4 instanceTop;
layout(location = 7) in vec4 instanceBottom;
layout(location = 8) in vec4 instanceEdge;
layout(location = 9) in vec4 instanceSoftness;    // width of the strip that fades at each side of the clip: left, top, right, bottom

uniform mat4 spaces[32];

out vec2 at;                                      // position relative to the middle of the quad
out vec4 seen;                                    // below 1 in the strips that fade: left, top, right, bottom
flat out vec2 halfSize;
flat out vec4 shape, extra, top, bottom, edge;

void main()
{
    shape = instanceShape;
    extra = instanceExtra;
    top = instanceTop.abgr;
    bottom = instanceBottom.abgr;
    edge = instanceEdge.abgr;
    halfSize = instanceRect.zw * 0.5;

    // Smooth edges reach slightly beyond the rectangle, and shadows and glows by their softness.
    int kind = int(shape.w + 0.5);
    float pad = kind == 2 || kind == 4 ? 0.0 : kind == 1 ? shape.z * 1.05 + 1.5 : 1.5;
    vec2 place = instanceRect.xy - pad + corner * (instanceRect.zw + 2.0 * pad);

    // A quad outside its clip is reduced to an area of 0.
    place = clamp(place, instanceClip.xy, instanceClip.zw);
    at = place - instanceRect.xy - halfSize;
    vec4 softness = instanceSoftness.abgr * 255.0;
    seen = mix(vec4(1.0), vec4(place - instanceClip.xy, instanceClip.zw - place) / max(softness, 0.01), greaterThan(softness, vec4(0.5)));
    gl_Position = spaces[int(instanceSpace + 0.5)] * vec4(place, 0.0, 1.0);
}
