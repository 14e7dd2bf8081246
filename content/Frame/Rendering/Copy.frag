// Scales a finished picture to another size.
in vec2 uv;
out vec4 o;
uniform sampler2D scene;

void main() { o = vec4(texture(scene, uv).rgb, 1.0); }
