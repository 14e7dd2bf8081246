// A planet in the light of its star. Each kind of surface is a fragment shader that includes this file and defines surfaceAt.
// colour: the star's light; glow: strength of the lights on the night side; free: direction of the star in camera space, and colour of the lights;
// extra: size, from 0 to 1.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;
uniform vec3 lowColour, highColour, accentColour, airColour;
uniform float rings, tilt, number;

// A visible place on the planet.
struct Place
{
    vec2 at;    // in the noise texture; moves as the planet turns
    vec2 p;     // on the disc, with the axis upwards
    vec2 sun;   // direction of the sunlight along the ground
    float noon; // 1 where the star is in the zenith, below 0 at night
    vec3 wide;  // the noise of whole continents
    vec3 fine;  // the noise of coasts and mountains
};

struct Surface
{
    vec3 ground;  // colour in daylight
    vec3 own;     // light of its own, such as lava
    float relief; // above 0 on slopes that face the sun
    float gloss;  // reflection of the star
    float soil;   // where towns stand, from 0 to 1
    float aurora; // polar light on the night side
};

struct Grain
{
    vec3 tiny;   // the noise of single rocks
    float slope; // above 0 where the ground faces the sun
};

const float turning = 0.010; // Speed of the surface, in widths of the noise per second.

Surface surfaceAt(Place place);

Surface surfaceOf(vec3 ground) { return Surface(ground, vec3(0.0), 0.0, 0.0, 1.0, 0.0); }

vec3 noiseAt(vec2 at) { return textureLod(noise, at, 0.0).rgb; }

Grain grainAt(vec2 at, vec2 sun)
{
    vec3 tiny = noiseAt(at);
    return Grain(tiny, tiny.r - noiseAt(at + sun * 0.012).r);
}

// Where the noise shows the sky over a place. The clouds drift over the ground.
vec2 skyAt(Place place) { return place.at * 0.9 + vec2(phase * 0.006, 0.3) + (place.fine.rb - 0.5) * 0.12; }

const mat2 leaning = mat2(0.94, -0.34, 0.34, 0.94); // Rotation of the rings.

// How dense the rings are at this distance from the planet's centre: broad bands with fine lines, and a gap.
float ringsAt(float far)
{
    float wide = noiseAt(vec2(far * 0.9, 0.3)).r, fine = noiseAt(vec2(far * 5.3, 0.7)).r;
    float ring = smoothstep(1.32, 1.46, far) * smoothstep(2.25, 2.17, far) * sat((0.15 + 1.15 * wide) * (0.25 + 1.45 * fine));
    return ring * smoothstep(0.015, 0.05, abs(far - 1.90));
}

// Polar light on the night side: a band that sways, with rays in it.
vec3 aurora(vec3 n, Place place, float night)
{
    float away = (dot(n, vec3(0.0, 0.68, 0.73)) - 0.80) * 11.0 + (place.wide.r - 0.5) * 4.0, rays = place.fine.r * (0.4 + 0.9 * place.fine.g);
    float band = exp(-away * away * (away < 0.0 ? 5.0 : 0.9)); // It has a clear lower edge and fades upwards.
    return mix(vec3(0.08, 1.0, 0.50), vec3(0.62, 0.16, 1.0), sat(away * 0.6)) * band * (0.12 + 1.5 * rays) * night;
}

// Adds clouds with their shadow. at: in the noise texture; more: raises or lowers how much of the sky they cover.
void addClouds(inout Surface s, Place place, vec2 at, float more)
{
    float under = 0.42 * place.wide.b + more;
    float wisps = (noiseAt(at * 3.3 + (place.fine.rb - 0.5) * 0.3).r - 0.5) * 0.42;
    vec2 clouds = smoothstep(0.50, 0.82, vec2(noiseAt(at).g, noiseAt(at + place.sun * 0.010).g) * 0.75 + under + wisps);
    float cloud = sat(clouds.x * (0.70 + 0.5 * place.fine.r));
    s.ground = mix(s.ground * (1.0 - 0.7 * clouds.y), vec3(0.70, 0.75, 0.84), cloud * 0.9);
    s.gloss *= 1.0 - cloud;
    s.relief *= 1.0 - cloud;
}

void main()
{
    float r = length(q), cover = disc(r);
    vec3 sun = free.xyz;
    mat2 turn = mat2(cos(tilt), -sin(tilt), sin(tilt), cos(tilt));
    vec2 p = turn * q;
    float day = sat(dot(normalize(vec3(q, 0.25)), sun) * 0.65 + 0.42);
    float rim = sat((1.5 - r) / 0.5);
    vec3 lamps = unpacked(free.w) * glow;
    // Air is dense near the ground, and brightest where the star is behind it.
    float air = (0.75 * exp(-14.0 * max(r - 1.0, 0.0)) + 0.20 * rim * rim) * rim * (1.0 + 0.8 * sat(-sun.z));
    vec4 c = vec4(airColour * colour * day * day * air + lamps * 0.20 * rim * rim * rim, 0.0);
    if (cover > 0.0)
    {
        float front = sqrt(max(0.0, 1.0 - r * r));
        vec3 n = vec3(q, front);
        float lit = sat(dot(n, sun) + 0.13), night = sat(0.35 - dot(n, sun) * 1.6);
        lit *= lit * (3.0 - 2.0 * lit);
        Place place;
        float shown = 0.34 + 0.12 * extra; // Large planets show more.
        place.at = p * (1.0 + 0.40 * r * r * r * r) * shown + vec2(phase * turning + number, number * 3.7);
        place.p = p;
        place.sun = turn * sun.xy;
        place.noon = dot(n, sun);
        place.wide = noiseAt(place.at * 0.55);
        place.fine = noiseAt(place.at * 1.7 + (place.wide.rb - 0.5) * 0.20);
        Surface s = surfaceAt(place);
        lit *= max(0.0, 1.0 + s.relief);
        if (rings > 0.0)
        {
            // The rings cast a shadow on the planet. It is narrow, so the gaps between the rings would look like stitches there.
            vec3 up = vec3(leaning[0].y, leaning[1].y, 0.0) * 0.943 + vec3(0, 0, 0.333);
            float way = -dot(n, up) / dot(sun, up);
            float far = length(n + way * sun);
            if (way > 0.0) lit *= 1.0 - 0.6 * smoothstep(1.2, 1.6, far) * smoothstep(2.4, 1.9, far);
        }

        // A low sun gives red light.
        vec3 low = mix(vec3(1.35, 0.55, 0.30), vec3(1.0), smoothstep(0.04, 0.50, lit));
        vec3 light = s.ground * colour * low * (lit * 1.5 + 0.018);
        light /= 1.0 + 0.9 * dot(light, vec3(0.33)); // Keeps snow and clouds from becoming plain white at noon.
        light += s.ground * vec3(0.045, 0.052, 0.112) * (1.0 - lit);
        float mirrored = sat(reflect(-sun, n).z);
        light += colour * (0.9 * pow(mirrored, 150.0) + 0.16 * pow(mirrored, 16.0)) * s.gloss + s.own;
        light += (airColour * colour * (lit * 1.1 + 0.12) + lamps * 0.5 * night) * pow(1.0 - front, 2.6);
        light += aurora(n, place, night) * s.aurora;
        if (glow > 0.0)
        {
            // Towns: points of light in groups, joined by faint roads.
            vec2 town = place.at * 62.0, cell = floor(town);
            float lot = hash(cell), crowd = s.soil * smoothstep(0.40, 0.66, place.wide.b * 0.4 + place.fine.b * 0.6 - 0.16 * (1.0 - glow));
            vec2 spot = fract(town) - 0.5 - (vec2(fract(lot * 91.7), fract(lot * 37.3)) - 0.5) * 0.5;
            float lit = smoothstep(0.42, 0.05, length(spot)) * step(0.42, lot) * (0.3 + lot);
            light += lamps * (lit * 2.8 + 0.10) * crowd * night;
        }

        c = mix(c, vec4(light, 1.0), cover);
    }

    if (rings > 0.0)
    {
        vec2 u = leaning * q;
        float far = length(u * vec2(1.0, 3.0));
        float ring = ringsAt(far);
        vec3 at = vec3(q, -u.y * 2.83);
        float behind = dot(at, sun), aside = length(at - behind * sun);
        float shade = 1.0 - 0.94 * smoothstep(0.10, -0.25, behind) * smoothstep(1.06, 0.92, aside);
        vec4 dust = vec4(mix(highColour, vec3(1.0, 0.9, 0.75), 0.4) * colour * shade * 0.85, 0.85) * ring;
        c = u.y < 0.0 ? over(dust, c) : over(c, dust);
    }

    show(c);
}
