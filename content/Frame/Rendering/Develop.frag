// Converts light to display colours, for pictures in the interface. Empty areas stay transparent.
in vec2 uv;
out vec4 o;
uniform sampler2D scene;

void main()
{
    vec4 c = max(texture(scene, vec2(uv.x, 1.0 - uv.y)), 0.0); // images start with their upper row
    vec3 film = clamp(c.rgb * (2.51 * c.rgb + 0.03) / (c.rgb * (2.43 * c.rgb + 0.59) + 0.14), 0.0, 1.0);
    o = vec4(pow(film, vec3(1.0 / 2.2)), clamp(c.a, 0.0, 1.0));
}
