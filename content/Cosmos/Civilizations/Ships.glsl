// The lights of ships on a lane, with their trails. along: in half widths; speed: below zero for ships in the other direction.
float ships(float along, float lane, float speed, float apart)
{
    float place = fract((along - time * speed) / apart) * apart, y = (q.y - lane) * 22.0;
    float tail = speed > 0.0 ? apart - place : place; // distance behind the ship
    return (exp(-y * y) * exp(-tail * 1.1) * 0.6 + exp(-y * y * 0.6 - tail * tail * 90.0) * 1.6) * smoothstep(0.0, 0.1, tail);
}
