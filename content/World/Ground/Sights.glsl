// Large sights in the ground. They are only paint. Rivers run across the picture. Between them, each square has
// a whirl, a dark eye or a knot, and never the same as its neighbours.
uniform vec3 riverColour, whirlColour, eyeColour, knotColour;

struct Sight
{
    vec2 grain;  // where the noise is read
    vec3 colour;
    float cover; // share of plasma that is hidden
};

const vec2 square = vec2(220.0, 270.0);
const float bank = 84.0; // distance of the first river from the singularity
const float width = 30.0, reach = 70.0;

float dome(float x)
{
    float y = max(0.0, 1.0 - x * x);
    return y * y;
}

Sight sightAt(vec2 p, float time)
{
    vec2 q = vec2(p.x - p.y, p.x + p.y) * 0.70711 - vec2(0.0, bank); // parallel to the picture
    float across = q.y - round(q.y / (square.y * 3.0)) * square.y * 3.0 - 12.0 * sin(q.x * 0.021) - 4.0 * sin(q.x * 0.043 + 1.0);
    vec2 cell = floor(q / square), way = q - (cell + vec2(0.5, 0.58)) * square;
    way.x -= 22.0 * sin(cell.y * 2.7 + cell.x * 1.3);
    float far = length(way);
    if (abs(across) - width < far - reach)
    {
        float river = dome(across / width);
        return Sight(vec2(q.x * 0.0028 - time * 0.006, across * 0.011), riverColour * river * (0.6 + 0.9 * river), river);
    }

    float r = far / reach, light = dome(r), cover = dome(r * r), kind = mod(cell.x + 2.0 * cell.y, 3.0);
    float turn = (kind < 0.5 ? 3.4 : kind < 1.5 ? -3.4 : 0.8) * log(1.0 + r * 8.0) + time * 0.03;
    vec2 grain = mat2(cos(turn), sin(turn), -sin(turn), cos(turn)) * way * 0.0045 - vec2(0.0, 0.37);
    if (kind < 0.5) return Sight(grain, whirlColour * light * (1.0 + 1.2 * exp(-r * r * 20.0)), cover);
    if (kind < 1.5) return Sight(grain, eyeColour * dome((r - 0.52) * 2.1) * 1.2, cover);
    return Sight(grain * 1.7, knotColour * light * (0.6 + 1.3 * exp(-r * r * 14.0)), cover);
}
