// The lights of ships on a lane, with their trails. along: in half widths; speed: below zero for ships in the other direction.
float ships(float along, float lane, float speed, float apart)
{
    float place = fract((along - time * speed) / apart) * apart, y = (q.y - lane) * 16.0;
    float tail = speed > 0.0 ? apart - place : place; // distance behind the ship
    float head = min(tail, apart - tail) * 16.0, far = y * y + head * head;
    return exp(-y * y * (1.0 + 5.0 * tail) - tail * 2.6) * 0.35 * smoothstep(0.0, 0.05, tail) + exp(-far * 1.3) * 1.8 + exp(-far * 0.16) * 0.12;
}
