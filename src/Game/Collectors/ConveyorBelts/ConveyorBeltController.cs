namespace Quenvell.Game;

/// <summary>A cosmic string in the layer that is shown, with what rides on it.</summary>
public sealed class ConveyorBeltController(ConveyorBeltData data, SplinePoint[] resting, float speed, float secondsBetweenRiders, double builtAt)
{
    /// <summary>The way bends so far aside.</summary>
    private const float Surroundings = 30;

    /// <summary>Their looks differ from those of the particles that drift.</summary>
    private const int FirstRider = 60_000;

    /// <summary>Every third particle of a load is seen, and of a large one no more than these.</summary>
    private const int ParticlesForRider = 3, MostRiders = 39;

    private const double SecondsToGrow = 1.2;

    private readonly CosmicString _string = new(resting, new ConveyorBeltSplineAnimationConfiguration());
    private readonly List<Rider> _riders = [];
    private int _riderCount;

    public ConveyorBeltData Data => data;

    /// <summary>Seconds from one end to the other.</summary>
    public float TravelTime { get; } = Math.Max(new Spline(resting).Length / speed, float.Epsilon);

    public int RiderCount => _riders.Count;

    /// <param name="particles">The load.</param>
    /// <param name="arrival">In game seconds.</param>
    /// <param name="isReversed">They ride from the end to the start.</param>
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

    /// <summary>Forgets who has arrived.</summary>
    public void Tick(double time)
    {
        for (var i = _riders.Count - 1; i >= 0; i--)
        {
            if (_riders[i].Arrival <= time) _riders.RemoveAt(i);
        }
    }

    public void Draw(Frame frame, CosmicStringPainter painter, float width)
    {
        var (from, to) = (resting[0].Position, resting[^1].Position);
        if (!frame.View.Sees((from + to) / 2, Vector3.Distance(from, to) / 2 + Surroundings)) return;
        _string.Sway(frame.Time);
        painter.Draw(frame, _string.Way, width, (float)Math.Min(1, (frame.Time - builtAt) / SecondsToGrow));
        var size = Math.Min(1, width); // On a broad string, too, they are smaller than what can be caught.
        foreach (var rider in _riders)
        {
            var left = (float)(rider.Arrival - frame.Time) * speed / _string.Way.Length;
            painter.DrawRider(frame, _string.Way, rider.Kind, rider.IsReversed ? left : 1 - left, FirstRider + rider.Number, size);
        }
    }

    private readonly record struct Rider(ParticleTypeEnum Kind, double Arrival, bool IsReversed, int Number);
}
