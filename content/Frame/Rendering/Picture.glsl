// Converts positions to the picture. They are relative to the camera, which keeps enough precision far from the middle of the world.
uniform mat4 viewProjection;
uniform vec3 eye;

vec4 inPicture(vec3 place) { return viewProjection * vec4(place - eye, 1.0); }
