namespace Quenvell.Game;

/// <summary>A cosmic string in the current layer, with the particles on it.</summary>
public sealed class ConveyorBeltController(ConveyorBeltData data, SplinePoint[] resting, float speed, float secondsBetweenRiders, double builtAt)
{
    /// <summary>World units by which the string can bend aside.</summary>
    private const float Surroundings = 30;

    /// <summary>The first id of a rider. These ids give riders other looks than drifting particles.</summary>
    private const int FirstRider = 60_000;

    /// <summary>Only every third particle of a load is drawn, and at most this many.</summary>
    private const int ParticlesForRider = 3, MostRiders = 39;

    private const double SecondsToGrow = 1.2;

    private readonly CosmicString _string = new(resting, new ConveyorBeltSplineAnimationConfiguration());
    private readonly List<Rider> _riders = [];
    private int _riderCount;

    public ConveyorBeltData Data => data;

    /// <summary>Seconds that a particle takes from one end to the other.</summary>
    public float TravelTime { get; } = Math.Max(new Spline(resting).Length / speed, float.Epsilon);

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

    public void Draw(Frame frame, CosmicStringPainter painter, float width)
    {
        var from = resting[0].Position;
        var to = resting[^1].Position;
        if (!frame.View.Sees((from + to) / 2, Vector3.Distance(from, to) / 2 + Surroundings)) return;
        _string.Sway(frame.Time);
        painter.Draw(frame, _string.Way, width, (float)Math.Min(1, (frame.Time - builtAt) / SecondsToGrow));
        var size = Math.Min(1, width); // Even on a wide string, riders stay smaller than particles that can be caught.
        foreach (var rider in _riders)
        {
            var left = (float)(rider.Arrival - frame.Time) * speed / _string.Way.Length;
            painter.DrawRider(frame, _string.Way, rider.Kind, rider.IsReversed ? left : 1 - left, FirstRider + rider.Number, size);
        }
    }

    private readonly record struct Rider(ParticleTypeEnum Kind, double Arrival, bool IsReversed, int Number);
}
