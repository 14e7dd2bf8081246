namespace Corvamere.Engine;

/// <summary>Finds balls that touch in the plane, and lets them bounce without losing energy. Allocates only while the number of balls grows.</summary>
internal sealed class Collisions
{
    // Balls that are this many times larger than the average are compared with all others. Cells of their size would contain too many balls.
    private const float Giant = 4;

    // With cells of this size, most balls only have to search one or two cells, and few of those contain other balls.
    private const float RadiiInCell = 4;

    private readonly List<int> _giants = [];
    private Ball[] _balls = [];

    // The balls of a cell form a chain: the cell holds the index of the last ball plus one, and each ball that of the one before. 0 ends the chain.
    private int[] _cells = [];
    private int[] _next = [];
    private int _count;
    private float _largest, _sum;

    public void Begin(int count)
    {
        _count = 0;
        _largest = 0;
        _sum = 0;
        if (_balls.Length >= count) return;
        var room = (int)BitOperations.RoundUpToPowerOf2((uint)count);
        _balls = new Ball[room];
        _next = new int[room];
        _cells = new int[room * 2];
    }

    public void Add(Vector3 place, Vector3 velocity, float radius, float inverseMass)
    {
        _balls[_count++] = new Ball(new Vector2(place.X, place.Z), new Vector2(velocity.X, velocity.Z), radius, inverseMass);
        _largest = Math.Max(_largest, radius);
        _sum += radius;
    }

    public (float X, float Z) VelocityOf(int ball) => (_balls[ball].Velocity.X, _balls[ball].Velocity.Y);

    /// <summary>Returns whether any balls have bounced.</summary>
    public bool Solve()
    {
        if (_largest <= 0) return false;
        var giant = Giant * _sum / _count;
        var largest = Math.Min(_largest, giant);
        var size = 1 / (largest * RadiiInCell);
        var haveMet = false;
        Array.Clear(_cells);
        _giants.Clear();
        for (var i = 0; i < _count; i++)
        {
            if (_balls[i].Radius > giant)
            {
                _giants.Add(i);
                continue;
            }

            var place = _balls[i].Place;
            var reach = new Vector2(_balls[i].Radius + largest);
            var from = (place - reach) * size;
            var to = (place + reach) * size;
            var left = (int)MathF.Floor(from.X);
            var right = (int)MathF.Floor(to.X);
            var top = (int)MathF.Floor(from.Y);
            var bottom = (int)MathF.Floor(to.Y);
            for (var z = top; z <= bottom; z++)
            {
                for (var x = left; x <= right; x++) haveMet |= Meet(i, _cells[CellOf(x, z)]);
            }

            ref var first = ref _cells[CellOf((int)MathF.Floor(place.X * size), (int)MathF.Floor(place.Y * size))];
            _next[i] = first;
            first = i + 1;
        }

        foreach (var one in _giants) haveMet |= MeetAll(one, giant);
        return haveMet;
    }

    private bool MeetAll(int one, float giant)
    {
        var haveMet = false;
        for (var other = 0; other < _count; other++)
        {
            // A pair of giants is only compared once.
            if (other < one || _balls[other].Radius <= giant) haveMet |= Bounce(ref _balls[one], ref _balls[other]);
        }

        return haveMet;
    }

    private bool Meet(int ball, int other)
    {
        var haveMet = false;
        for (; other > 0; other = _next[other - 1]) haveMet |= Bounce(ref _balls[ball], ref _balls[other - 1]);
        return haveMet;
    }

    private static bool Bounce(ref Ball one, ref Ball other)
    {
        var way = other.Place - one.Place;
        var (reach, mass) = (one.Radius + other.Radius, one.InverseMass + other.InverseMass);
        var distance = way.LengthSquared();
        if (distance >= reach * reach || distance == 0 || mass <= 0) return false;
        var approach = Vector2.Dot(one.Velocity - other.Velocity, way);
        if (approach <= 0) return false;
        var push = way * (2 * approach / (distance * mass));
        one.Velocity -= push * one.InverseMass;
        other.Velocity += push * other.InverseMass;
        return true;
    }

    // Different cells may share an entry of the table. Then some balls are compared unnecessarily.
    private int CellOf(int x, int z) => (int)((uint)(x * 73856093 ^ z * 19349663) & (uint)(_cells.Length - 1));

    private struct Ball(Vector2 place, Vector2 velocity, float radius, float inverseMass)
    {
        public readonly Vector2 Place = place;
        public readonly float Radius = radius;
        public readonly float InverseMass = inverseMass;
        public Vector2 Velocity = velocity;
    }
}
