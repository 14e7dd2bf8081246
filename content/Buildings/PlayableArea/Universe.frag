// New ground appears behind a border that moves outwards. A curtain of light stands on the border.
#include "Rendering/Common.glsl"
#include "Rendering/Stars.glsl"
in vec2 place;
in vec3 ray;
in vec3 low, middle, hot, core;
flat in vec4 growth; // radius of the border, former radius, radius of the wave that starts the growth, heat of the new ground
out vec4 o;
uniform sampler2D noise;
uniform float time;
const float height = 0.30; // of the curtain
const float dome = 0.55;   // height of the thin bubble above the ground, in radii of the border

// Light of the curtain where the line of sight passes through it, at a share of the way from the ground to the eye.
vec3 curtain(float share)
{
    float up = -ray.y * share / height;
    if (up <= 0.0 || up >= 1.0) return vec3(0.0);
    vec2 at = place - ray.xz * share;
    float turn = atan(at.y, at.x) / 6.2831853;
    vec3 folds = textureLod(noise, vec2(turn * 3.0 + time * 0.004, time * 0.013), 0.0).rgb;
    vec3 threads = textureLod(noise, vec2(turn * 11.0 + folds.r * 0.5, up * 0.05 + time * 0.02), 0.0).rgb;
    float top = (0.45 + 0.55 * smoothstep(0.3, 0.7, folds.b)) * (0.75 + 0.25 * threads.b), left = max(0.0, 1.0 - up / top);
    vec3 colour = mix(vec3(0.08, 0.75, 1.0), vec3(0.55, 0.16, 1.0), smoothstep(0.0, 0.75, up / top));
    return colour * left * left * (0.25 + 1.6 * threads.r * threads.r + 0.8 * threads.g * threads.g);
}

void main()
{
    float r = length(place), edge = growth.x, inside = edge - r, heat = growth.w;
    float soft = fwidth(r);
    vec3 c = vec3(0.0);
    if (inside > 0.0)
    {
        vec2 p = place * 0.8 + vec2(0.31, 0.17);
        vec3 wide = textureLod(noise, p * 0.37, 0.0).rgb;
        vec2 bend = (wide.rb - 0.5) * 0.5;
        vec3 slow = textureLod(noise, mat2(0.8, 0.6, -0.6, 0.8) * p * 0.81 + bend, 0.0).rgb;
        vec3 fine = textureLod(noise, mat2(0.6, -0.8, 0.8, 0.6) * p * 2.1 + bend * 1.9 + (slow.rb - 0.5) * 0.3 + time * vec2(0.004, 0.001), 0.0).rgb;
        float region = smoothstep(0.36, 0.70, wide.r * 0.55 + slow.b * 0.45);
        float flow = smoothstep(0.30, 0.78, slow.r * 0.6 + fine.r * 0.4);
        float vein = smoothstep(0.41, 1.0, slow.g * 0.72 + fine.g * 0.36);
        c = low * (0.25 + 0.75 * flow);
        c = mix(c, middle, (0.22 + 0.78 * region) * vein * 0.8);
        c += middle * region * flow * 0.25;
        c += hot * vein * vein * (0.3 + 0.7 * region) * (0.35 + 0.7 * fine.b);
        c += core * vein * vein * vein * vein * region * (0.2 + fine.r);

        // Ground that has just appeared is still hot.
        float young = exp(-inside * 11.0) * heat * smoothstep(-0.03, 0.05, r - growth.y);
        c += (c * 0.8 + vec3(1.5, 0.38, 0.08) * (0.05 + 2.4 * vein * vein + 0.15 * flow)) * young;

        // Fields of particles light up as soon as there is ground for them.
        float pixel = max(soft, 0.0012);
        vec2 field = stars(place * 22.0 + 3.0, 0.45, min(0.4, 22.0 * pixel * 2.2)) + stars(place * 9.0 + 7.0, 0.6, min(0.4, 9.0 * pixel * 3.2));
        vec3 kind = field.y < 0.3 ? vec3(1.0, 0.10, 0.16) : field.y < 0.55 ? vec3(0.08, 0.95, 0.35) : field.y < 0.8 ? vec3(0.10, 0.32, 1.0) : vec3(1.0, 0.62, 0.2);
        c += kind * field.x * (0.9 + 5.0 * young) * smoothstep(0.0, 0.05, inside);

        float home = exp(-r * r * 110.0);
        c += vec3(0.25, 0.45, 1.0) * home * 0.4 + vec3(0.8, 0.9, 1.0) * exp(-r * r * 4000.0) * 1.5;
        float behind = growth.z - r;
        c += vec3(0.5, 0.85, 1.0) * (exp(-behind * behind * 6000.0) * 1.5 + 0.5 * exp(-max(behind, 0.0) * 14.0) * step(0.0, behind)) * step(0.0, growth.z) * smoothstep(growth.y, growth.y * 0.8, growth.z);
        c *= 0.75 + 0.5 * smoothstep(0.0, 1.0, r / edge);
    }

    else
    {
        // The light of the border falls on the mist outside.
        vec3 mist = textureLod(noise, place * 0.21 + 0.4, 0.0).rgb;
        mist = textureLod(noise, place * 0.55 + (mist.rb - 0.5) * 0.5 + time * 0.002, 0.0).rgb * mist.b;
        c = vec3(0.010, 0.007, 0.030) * (0.3 + 2.0 * mist.r) + vec3(0.03, 0.16, 0.42) * exp(inside * 3.4) * mist.r * (0.35 + 1.6 * mist.g);
    }

    float near = abs(inside);
    c += vec3(0.10, 0.62, 1.0) * (exp(-near * 70.0) * 0.7 + exp(-near * 10.0) * 0.08) * (1.0 + 0.6 * heat);
    c += vec3(0.8, 0.95, 1.0) * smoothstep(0.0035 + soft, 0.0035, near);

    // Both places where the line of sight passes through the curtain.
    float along = dot(ray.xz, ray.xz), across = dot(place, ray.xz), root = across * across - along * (r * r - edge * edge);
    if (root > 0.0)
    {
        root = sqrt(root);
        c += (curtain((across - root) / along) + 0.55 * curtain((across + root) / along)) * (0.9 + 0.3 * heat);
    }

    // The bubble is a half sphere, drawn flatter than it is.
    vec3 eyeAt = vec3(place.x, 0.0, place.y) - ray, way = ray / vec3(1.0, dome, 1.0);
    eyeAt.y /= dome;
    way = normalize(way);
    float beside = dot(eyeAt, way), deep = edge * edge - dot(eyeAt, eyeAt) + beside * beside;
    if (deep > 0.0)
    {
        deep = sqrt(deep);
        vec2 up = eyeAt.y - way.y * (beside + vec2(deep, -deep));
        float slant = 1.0 - deep / edge, soft = smoothstep(0.0, 0.3, deep / edge), film = 0.5 + 0.5 * sin(slant * 14.0 + place.x * 2.0 + time * 0.2);
        c += mix(vec3(0.1, 0.6, 1.0), vec3(0.7, 0.2, 1.0), film) * dot(step(vec2(0.0), up), vec2(1.0)) * (0.01 + 0.6 * slant * slant * slant * slant) * soft;
    }

    o = vec4(c, 1.0);
}
