// A piece of a lane between two stars: buoys that light up one after the other, and ships on both sides. phase: length of the lane before this piece.
#include "Rendering/Strand.glsl"
#include "Civilizations/Ships.glsl"

const float apart = 2.2; // distance between buoys, in half widths

void main()
{
    float along = phase + q.x * size, buoy = floor(along / apart), x = (fract(along / apart) - 0.5) * apart;
    float round = x * x + q.y * q.y, wave = 0.5 + 0.5 * sin(buoy * 0.45 - time * 2.2);
    vec3 c = mix(from, to, q.x);
    vec3 light = c * (exp(-round * 420.0) * (1.0 + 3.0 * wave * wave) + exp(-round * 60.0) * (0.10 + 0.35 * wave));
    light += c * (exp(-q.y * q.y * 1600.0) * 0.30 + exp(-q.y * q.y * 90.0) * 0.09); // Wider light would show where the pieces meet.
    light += dot(c, vec3(0.4)) * vec3(1.0, 0.92, 0.80) * (ships(along, 0.5, 2.6, 13.0) + ships(along, -0.5, -2.2, 17.0)) * 1.5;
    o = vec4(light * strength * sat((1.0 - q.y * q.y) * 3.0), 0.0);
}
