namespace Quenvell.Game;

/// <summary>The cosmic strings of the layer that is shown. Those of higher layers can be seen in the singularity, where they come through.</summary>
public sealed class ShownConveyorBelts(ConveyorBeltConfigurationSO configuration, StructureSitesSO sites)
{
    private const float HopperRadius = 20;

    /// <summary>Over which those from above come into sight.</summary>
    private const float FadingLength = 8;

    /// <summary>The singularity draws in those of its own layer from here on, so that many of them don't hide it.</summary>
    private const float DrawnIn = 30, Gone = 8;

    /// <summary>So many have their whole width. More of them share it, since they all run together.</summary>
    private const float Few = 14;

    /// <summary>Between a string that sways and a building.</summary>
    private const float Clearance = 4;

    /// <summary>They end below the singularity.</summary>
    private static readonly Vector3 Dispenser = new(0, -2, 0);

    private readonly SeededRandom _random = new(23);
    private readonly List<ConveyorBeltController> _all = [];

    public IReadOnlyList<ConveyorBeltController> All => _all;

    public void Tick(double time)
    {
        foreach (var belt in _all) belt.Tick(time);
    }

    public void Draw(Frame frame, CosmicStringPainter painter)
    {
        var width = MathF.Min(1, MathF.Sqrt(Few / _all.Count));
        foreach (var belt in _all) belt.Draw(frame, painter, width);
    }

    public ConveyorBeltController? Find(string uid) => _all.Find(uid, static (belt, uid) => belt.Data.UID == uid);

    public void Clear() => _all.Clear();

    /// <param name="belt">What is known of it.</param>
    /// <param name="graviton">Where it begins.</param>
    /// <param name="layer">The one that is shown.</param>
    /// <param name="builtAt">In game seconds: it is seen to grow from then on.</param>
    public void Add(ConveyorBeltData belt, Vector3 graviton, LayerTypeEnum layer, double builtAt = double.NegativeInfinity)
    {
        if (belt.ActiveLayer < layer) return;
        var generator = configuration.GeneratorConfiguration;
        var way = belt.ActiveLayer == layer
            ? ConveyorBeltSplineGeneratorUtils.CreateSpline(graviton, Dispenser, HopperRadius, 0, generator)
            : ConveyorBeltSplineGeneratorUtils.CreateSpline(
                Dispenser + generator.HopperLowerLayerOffset + Scatter(generator.HopperLowerLayerRandomPlacementRadius),
                Dispenser,
                FadingLength,
                0,
                generator with { LassoPointCount = 1, LassoCircleAngle = 0 });
        if (belt.ActiveLayer == layer)
        {
            foreach (var site in sites.Sites.Values.Where(site => site.LayerType == layer))
                ConveyorBeltSplineGeneratorUtils.GoAround(way, site.Position, site.Radius + Clearance);
            ThinOut(way);
        }

        _all.Add(new ConveyorBeltController(belt, way, configuration.BeltBaseSpeed, configuration.MinimumDistanceBetweenParticles, builtAt));
    }

    private static void ThinOut(Span<SplinePoint> way)
    {
        foreach (ref var point in way)
        {
            var seen = Math.Clamp((Vector3.Distance(point.Position, Dispenser) - Gone) / (DrawnIn - Gone), 0, 1);
            point = point with { Values = point.Values with { X = Math.Min(point.Values.X, seen) } };
        }
    }

    private Vector3 Scatter(float radius)
    {
        var (sin, cos) = MathF.SinCos(_random.Part() * MathF.Tau);
        return new Vector3(sin, 0, cos) * (_random.Part() * radius);
    }
}
