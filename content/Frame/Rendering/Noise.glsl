// Three-dimensional noise for rotating surfaces. The noise texture is faster for flat ones.

float hash3(vec3 p)
{
    p = fract(p * 0.1031);
    p += dot(p, p.zyx + 31.32);
    return fract((p.x + p.y) * p.z);
}

float noise(vec3 p)
{
    vec3 i = floor(p), f = fract(p);
    f = f * f * (3.0 - 2.0 * f);
    return mix(mix(mix(hash3(i), hash3(i + vec3(1, 0, 0)), f.x), mix(hash3(i + vec3(0, 1, 0)), hash3(i + vec3(1, 1, 0)), f.x), f.y),
               mix(mix(hash3(i + vec3(0, 0, 1)), hash3(i + vec3(1, 0, 1)), f.x), mix(hash3(i + vec3(0, 1, 1)), hash3(i + vec3(1, 1, 1)), f.x), f.y), f.z);
}

float noises(vec3 p)
{
    float sum = 0.0, part = 0.5;
    for (int i = 0; i < 5; i++)
    {
        sum += part * noise(p);
        p = p * 2.03 + vec3(7.1, 3.3, 5.7);
        part *= 0.5;
    }
    return sum;
}
