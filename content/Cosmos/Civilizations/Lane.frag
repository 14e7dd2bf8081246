// A piece of a lane between two stars: buoys that light up one after the other, and ships on both sides. phase: length of the lane before this piece.
#include "Rendering/Strand.glsl"
#include "Civilizations/Ships.glsl"

const float apart = 2.2; // distance between buoys, in half widths

// A ship in front of the light of its engine: a pointed hull with two fins, a lit cabin and a stripe in the colour of the lane. Covers what lies behind it.
vec4 hull(float along, float lane, float speed, float apart, vec3 colour)
{
    float place = fract((along - time * speed) / apart + 0.5) * apart - apart * 0.5, pixel = fwidth(q.y) / 0.42;
    vec2 p = vec2(place * sign(speed) / 0.42 - 0.9, abs(q.y - lane) / 0.42); // from -1 at the stern to 1 at the bow
    float body = 0.36 * sqrt(sat(1.0 - p.x)) * smoothstep(-1.1, -0.6, p.x), fins = 0.78 - 0.9 * (p.x + 1.0);
    float covered = (1.0 - smoothstep(-pixel, pixel, p.y - max(body, fins))) * step(abs(p.x), 1.0);
    float cabin = smoothstep(0.05, 0.02, dot(p - vec2(0.25, 0.0), (p - vec2(0.25, 0.0)) * vec2(0.6, 1.6)));
    vec3 c = mix(vec3(0.42, 0.47, 0.66) * (1.0 - 0.9 * p.y), colour * 1.2, step(abs(p.x + 0.35), 0.14)) + vec3(0.5, 1.3, 1.6) * cabin;
    return vec4(c, 1.0) * covered * smoothstep(0.16, 0.09, pixel); // From farther away, only its light is left.
}

void main()
{
    float along = phase + q.x * size, buoy = floor(along / apart), x = (fract(along / apart) - 0.5) * apart;
    float round = x * x + q.y * q.y, wave = 0.5 + 0.5 * sin(buoy * 0.45 - time * 2.2);
    vec3 c = mix(from, to, q.x);
    vec3 light = c * (exp(-round * 420.0) * (1.0 + 3.0 * wave * wave) + exp(-round * 60.0) * (0.10 + 0.35 * wave));
    light += c * (exp(-q.y * q.y * 1600.0) * 0.30 + exp(-q.y * q.y * 90.0) * 0.09); // Wider light would show where the pieces meet.
    light += dot(c, vec3(0.4)) * vec3(1.0, 0.92, 0.80) * (ships(along, 0.5, 2.6, 13.0) + ships(along, -0.5, -2.2, 17.0)) * 1.5;
    vec4 near = hull(along, 0.5, 2.6, 13.0, c) + hull(along, -0.5, -2.2, 17.0, c);
    o = over(near, vec4(light * strength * sat((1.0 - q.y * q.y) * 3.0), 0.0));
}
