// Plasma that flows under dark glass.
#include "Rendering/Common.glsl"
in vec3 place, light, stir;
in vec2 below, wide;
out vec4 o;
uniform sampler2D noise; // r, b: smooth sums; g: ridges
uniform float time;
uniform vec3 eye;
uniform vec2 haze;
uniform vec4 _PlayerWorldPosition;
uniform vec4 _PlayableAreaBorder;  // its middle and radius
uniform vec3 deepColour, lowColour, middleColour, hotColour, coreColour;
const float tile = 8.75;  // the seams run along the picture

float pow3(float x) { return x * x * x; }

float pow16(float x)
{
    x *= x;
    x *= x;
    x *= x;
    return x * x;
}

void main()
{
    vec2 bend = (wide - 0.5) * 0.50;
    vec4 middle = texture(noise, below * 0.0175 + bend + time * vec2(-0.0022, 0.0016));
    vec4 fine = texture(noise, below * 0.046 + bend * 1.9 + (middle.rb - 0.5) * 0.22 + time * vec2(0.004, 0.001));

    float region = min(1.0, smoothstep(0.39, 0.73, wide.x * 0.55 + middle.b * 0.45) + stir.z * 0.5);
    float flow = smoothstep(0.30, 0.78, middle.r * 0.6 + fine.r * 0.4);
    float vein = smoothstep(0.41, 1.0, middle.g * 0.72 + fine.g * 0.36 + stir.z * 0.12);
    vec3 c = mix(deepColour, lowColour, flow * 0.9 + 0.1);
    c = mix(c, middleColour, (0.22 + 0.78 * region) * vein * 0.80);
    c += middleColour * region * flow * 0.16;
    c += hotColour * vein * vein * mix(1.0, vein, 0.6) * region * (0.30 + 0.90 * fine.b);
    c += coreColour * pow3(vein * vein) * region * region * (0.10 + 1.1 * fine.r * fine.g);
    float heat = dot(c, vec3(0.33));

    // Dark plates: light leaks through the seams, more so around the player.
    vec2 plate = vec2(place.x - place.z, place.x + place.z) * 0.70711 / tile, inside = abs(fract(plate) - 0.5);
    float pixel = length(fwidth(place.xz)) * 0.7071;
    float clear = 1.0 - smoothstep(0.06, 0.22, pixel / tile * 2.0);
    float gap = (0.5 - max(inside.x, inside.y)) * tile;
    float seam = 1.0 - smoothstep(0.042, 0.042 + pixel * 1.4, gap);
    float bevel = 1.0 - smoothstep(0.0, 0.22 * tile, gap);
    vec2 corner = (0.5 - inside) * tile;
    float knot = exp(-dot(corner, corner) / 0.108);
    vec2 away = place.xz - _PlayerWorldPosition.xz;
    float near = exp(-dot(away, away) / 882.0);
    float own = hash(floor(plate));
    float blink = pow16(0.5 + 0.5 * sin(own * 40.0 + time * (0.25 + own * 0.5)));
    c *= mix(1.0, 0.88 + 0.16 * own + 0.30 * blink, clear);
    c += (c * 0.5 + lowColour * 0.25) * bevel * 0.18 * clear;
    c += (c * 1.2 + lowColour * 0.9) * seam * (0.20 + 0.45 * near) * clear;
    c += (middleColour * 0.5 + vec3(0.10, 0.16, 0.35)) * knot * (0.30 + 0.65 * near) * clear;

    // The plasma scatters the light of lamps, but hot veins shine enough by themselves: more light would turn them white.
    float scatter = heat * 1.2 / (1.0 + 9.0 * heat * heat);
    c += light * (0.10 + scatter + seam * clear * (0.12 + 0.4 * near) + 0.25 * fine.r / (1.0 + 2.0 * heat));
    if (_PlayableAreaBorder.w > 0.0)
    {
        // Behind the border the ground lies in the dark; the border itself glows where the player is near.
        float beyond = distance(place.xz, _PlayableAreaBorder.xz) - _PlayableAreaBorder.w;
        float rim = exp(-abs(beyond) * 1.1) + 0.28 * exp(-abs(beyond) * 0.16);
        c = c * mix(1.0, 0.22, smoothstep(-1.0, 5.0, beyond)) + vec3(0.10, 0.62, 1.0) * rim * (0.35 + 0.65 * exp(-dot(away, away) / 9000.0));
    }
    if (haze.y > 0.0) c = mix(c, deepColour * 0.55, smoothstep(haze.x, haze.y, distance(place, eye)) * 0.85);
    o = vec4(c, 1.0);
}
