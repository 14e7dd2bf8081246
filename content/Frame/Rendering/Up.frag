// Adds a smaller, softer image of the glow to the next larger one.
in vec2 uv;
out vec4 o;
uniform sampler2D scene, glow;
uniform vec2 texel;
const float spread = 0.85;

vec3 at(float x, float y) { return texture(glow, uv + texel * vec2(x, y)).rgb; }

void main()
{
    vec3 soft = at(-2, 0) + at(2, 0) + at(0, -2) + at(0, 2) + 2.0 * (at(-1, 1) + at(1, 1) + at(1, -1) + at(-1, -1));
    o = vec4(texture(scene, uv).rgb + soft / 12.0 * spread, 1.0);
}
