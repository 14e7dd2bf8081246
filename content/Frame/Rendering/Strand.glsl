#include "Rendering/Common.glsl"
in vec2 q;
flat in vec3 from, to;
flat in float strength, phase, size;
out vec4 o;
uniform float time;
