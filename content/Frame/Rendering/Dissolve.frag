// Fades from an earlier picture to the current one.
in vec2 uv;
out vec4 o;
uniform sampler2D scene;
uniform float share;
uniform vec3 place;  // the point of the picture in the lower left corner, and the part of the picture that is shown
uniform vec4 hidden; // middle and size of an area of the picture that isn't drawn
uniform vec4 free;   // middle and size of an area of the screen that stays free

float outside(vec2 point, vec4 area) { return smoothstep(0.7, 1.4, length((point - area.xy) / max(area.zw, 1e-4))); }

void main() {
	vec2 at = place.xy + uv * place.z;
	vec2 rim = min(at, 1.0 - at) / (0.001 + 0.15 * min(1.0, 10.0 * abs(place.z - 1.0))); // The edges of a picture that moves are soft.
	float seen = share * clamp(min(rim.x, rim.y), 0.0, 1.0) * outside(at, hidden) * outside(uv, free);
	o = vec4(texture(scene, at).rgb, 1.0) * seen;
}
