// The light around both edges of a planet's ring, at 1.455 and 1.665 radii of the planet. The light is at least as wide as a pixel, so that the
// ring has soft edges from afar.
centroid in vec3 own;
centroid in vec4 paint; // colour of the people
out vec4 o;

void main()
{
    float r = length(own.xy) * 2.0, off = abs(abs(r - 1.56) - 0.105) / max(0.032, fwidth(r));
    o = vec4(paint.rgb * 0.65 * exp(-off * off), 0.0);
}
