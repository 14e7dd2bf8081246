// A picture that faces the camera. a: centre, radius; b: colour, glow; c: phase; d: free.
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 a;
layout(location = 5) in vec4 b;
layout(location = 6) in vec4 c;
layout(location = 7) in vec4 d;
uniform mat4 viewProjection;
uniform vec3 eye, cameraRight, cameraUp;
uniform vec2 haze;
uniform float reach, hover, time; // radii that the picture spans; how far it floats up and down

out vec2 q; // in radii from the centre
flat out vec3 colour;
flat out float glow, phase, clear;
flat out vec4 free;

void main()
{
    q = position.xy * reach;
    colour = b.rgb;
    glow = b.w;
    phase = c.x + time;
    free = d;
    vec3 centre = a.xyz + vec3(0.0, sin(time * 2.0 + c.x * 7.0) * hover, 0.0);
    clear = haze.y > 0.0 ? 1.0 - 0.62 * smoothstep(haze.x, haze.y, distance(centre, eye)) : 1.0;
    gl_Position = viewProjection * vec4(centre + (cameraRight * q.x + cameraUp * q.y) * a.w, 1.0);
}
