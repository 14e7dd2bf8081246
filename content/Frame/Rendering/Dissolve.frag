// Draws an earlier picture over the current one.
in vec2 uv;
out vec4 o;
uniform sampler2D scene;
uniform float share;

void main() { o = vec4(texture(scene, uv).rgb, 1.0) * share; }
