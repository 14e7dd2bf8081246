// Where a point of the world appears. Counted from the eye it is exact also far out, where surfaces would otherwise fight for one place.
uniform mat4 viewProjection;
uniform vec3 eye;

vec4 inPicture(vec3 place) { return viewProjection * vec4(place - eye, 1.0); }
