// The light around both edges of a ring about a planet, which lie 1.455 and 1.665 of its radii out. It is never finer than a pixel, so that the
// ring has soft edges from afar.
centroid in vec3 own;
centroid in vec4 paint; // whose ring it is
out vec4 o;

void main()
{
    float r = length(own.xy) * 2.0, off = abs(abs(r - 1.56) - 0.105) / max(0.032, fwidth(r));
    o = vec4(paint.rgb * 0.65 * exp(-off * off), 0.0);
}
