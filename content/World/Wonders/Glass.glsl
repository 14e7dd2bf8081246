// Draws wonders as seen through the glass of the ground. Deeper parts are hidden by more plasma, and the seams of the plates are in front.
uniform sampler2D noise;
uniform vec3 mistColour, seamColour;
uniform vec4 _PlayableAreaBorder; // middle and radius
uniform vec4 _PlayerWorldPosition;
const float tile = 8.75; // size of the glass plates, as in Plasma.frag

float seam(vec2 p)
{
    vec2 plate = vec2(p.x - p.y, p.x + p.y) * 0.70711 / tile, inside = abs(fract(plate) - 0.5);
    float pixel = length(fwidth(p)) * 0.7071;
    return (1.0 - smoothstep(0.05, 0.05 + pixel * 1.4, (0.5 - max(inside.x, inside.y)) * tile)) * (1.0 - smoothstep(0.06, 0.22, pixel / tile * 2.0));
}

// The light of the border on the glass. It is strongest near the player.
vec3 lightOfBorder(vec2 p)
{
    float far = abs(distance(p, _PlayableAreaBorder.xz) - _PlayableAreaBorder.w);
    if (far > 30.0 || _PlayableAreaBorder.w < 1.0) return vec3(0.0);
    float halo = exp(-far * 0.16), narrow = halo * halo;
    vec2 away = p - _PlayerWorldPosition.xz;
    return vec3(0.10, 0.62, 1.0) * (narrow * narrow * narrow * halo + 0.28 * halo) * (0.35 + 0.65 * exp(-dot(away, away) / 9000.0));
}

// Makes distant wonders pale and dark, so that they don't distract from things that the player can use.
vec3 awake(vec3 c, vec2 p)
{
    vec2 away = p - _PlayerWorldPosition.xz;
    float near = 1.0 / (1.0 + dot(away, away) * 0.0001);
    near *= near;
    return mix(vec3(dot(c, vec3(0.3, 0.4, 0.3))), c, 0.65 + 0.35 * near) * (0.45 + 0.45 * near);
}

// The point of the glass through which the camera sees a place.
vec2 onGlass(vec3 place, vec3 eye)
{
    vec3 way = place - eye;
    return eye.xz - way.xz * eye.y / way.y;
}

// shown: visibility from 0 to 1. At 0 there is only mist.
vec3 throughGlass(vec3 c, vec3 place, vec3 eye, float time, float shown)
{
    vec2 p = onGlass(place, eye), drift = textureLod(noise, p * 0.0042 + time * vec2(0.003, -0.002), 0.0).rg;
    c = awake(c, p);
    float veil = clamp(-place.y / 95.0, 0.0, 1.0);
    c = mix(c, mistColour * (0.6 + drift.y), clamp(veil * (0.35 + 0.9 * drift.x), 0.0, 0.9));
    return mix(mistColour, c, shown) + (c * 0.6 + seamColour) * seam(p) * 0.5 + lightOfBorder(p);
}
