namespace Quenvell.Game;

/// <summary>A cosmic string in the current layer, with the particles on it.</summary>
public sealed class ConveyorBeltController(ConveyorBeltData data, CosmicString shape, float speed, float secondsBetweenRiders)
{
    /// <summary>World units by which the string can sway, and by which particles stand out from it.</summary>
    private const float Surroundings = 8;

    /// <summary>Seconds after which the shape is renewed even if it isn't the string's turn, so that slow pictures don't show it move in steps.</summary>
    private const double LongestRest = 0.03;

    /// <summary>The first id of a rider. These ids give riders other looks than drifting particles.</summary>
    private const int FirstRider = 60_000;

    /// <summary>Only every third particle of a load is drawn, and at most this many.</summary>
    private const int ParticlesForRider = 3, MostRiders = 39;

    private readonly Vector3 _middle = shape.Way.Position(0.5f);
    private readonly float _radius = FarthestFrom(shape.Way.Position(0.5f), shape.Way.Points) + Surroundings;
    private readonly List<Rider> _riders = [];
    private int _riderCount;
    private double _swayedAt;

    public ConveyorBeltData Data => data;

    /// <summary>Seconds that a particle takes from one end to the other.</summary>
    public float TravelTime { get; } = Math.Max(shape.Way.Length / speed, float.Epsilon);

    public int RiderCount => _riders.Count;

    /// <param name="arrival">Game time in seconds at which the first particle arrives.</param>
    /// <param name="isReversed">Whether the particles travel towards the graviton.</param>
    public void AppendVisualParticles(ReadOnlySpan<ParticleTypeEnum> particles, double arrival, bool isReversed)
    {
        var count = Math.Min(particles.Length / ParticlesForRider, MostRiders);
        for (var i = 0; i < count; i++)
        {
            var kind = particles[(i + 1) * ParticlesForRider - 1];
            if (kind is ParticleTypeEnum.QuarkRed or ParticleTypeEnum.QuarkGreen or ParticleTypeEnum.QuarkBlue) kind = ParticleTypeEnum.QuarkRed + i % 3;
            _riders.Add(new Rider(kind, arrival + i * secondsBetweenRiders, isReversed, ++_riderCount % 1000));
        }
    }

    /// <summary>Removes particles that have arrived.</summary>
    public void Tick(double time)
    {
        for (var i = _riders.Count - 1; i >= 0; i--)
        {
            if (_riders[i].Arrival <= time) _riders.RemoveAt(i);
        }
    }

    /// <summary>Returns whether the string is in view.</summary>
    public bool Draw(Frame frame, CosmicStringPainter painter, float width, bool isSwaying)
    {
        if (!frame.View.Sees(_middle, _radius)) return false;
        if (isSwaying || frame.Time - _swayedAt > LongestRest)
        {
            shape.Sway(frame.Time);
            _swayedAt = frame.Time;
        }

        painter.Draw(frame, shape.Way, width);
        foreach (var rider in _riders)
        {
            var left = (float)(rider.Arrival - frame.Time) * speed / shape.Way.Length;
            painter.DrawRider(frame, shape.Way, rider.Kind, rider.IsReversed ? left : 1 - left, FirstRider + rider.Number, width);
        }

        return true;
    }

    private static float FarthestFrom(Vector3 middle, ReadOnlySpan<SplinePoint> points)
    {
        var farthest = 0f;
        foreach (var point in points) farthest = Math.Max(farthest, Vector3.Distance(middle, point.Position));
        return farthest;
    }

    private readonly record struct Rider(ParticleTypeEnum Kind, double Arrival, bool IsReversed, int Number);
}
