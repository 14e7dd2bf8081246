// Colours are linear and premultiplied: alpha is the share of the background that is covered. With alpha 0 the colour is only added.

float sat(float x) { return clamp(x, 0.0, 1.0); }

vec3 linear(vec3 c) { return c * c * (c * 0.305306 + 0.682171) + c * 0.012523; }

// Unpacks a colour that Light.Pack has stored in one number.
vec3 unpacked(float c) { return fract(floor(c / vec3(65536.0, 256.0, 1.0)) / 256.0) * 1.0039216; }

vec4 over(vec4 front, vec4 back) { return front + back * (1.0 - front.a); }

float hash(vec2 p)
{
    vec3 q = fract(vec3(p.xyx) * 0.1031);
    q += dot(q, q.yzx + 33.33);
    return fract((q.x + q.y) * q.z);
}
