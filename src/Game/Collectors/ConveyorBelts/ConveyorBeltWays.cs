namespace Quenvell.Game;

/// <summary>Lays the ways of cosmic strings, which all end in the singularity.</summary>
public sealed class ConveyorBeltWays(ConveyorBeltConfigurationSO configuration, StructureSitesSO sites)
{
    private const float HopperRadius = 20;

    /// <summary>Over which those from above come into sight.</summary>
    private const float FadingLength = 8;

    /// <summary>The singularity draws in those of its own layer from here on, so that many of them don't hide it.</summary>
    private const float DrawnIn = 30, Gone = 8;

    /// <summary>Between a string that sways and a building.</summary>
    private const float Clearance = 4;

    /// <summary>They end below the singularity.</summary>
    private static readonly Vector3 Dispenser = new(0, -2, 0);

    private readonly ConveyorBeltGeneratorConfiguration _generator = configuration.GeneratorConfiguration;
    private readonly SeededRandom _random = new(23);

    /// <summary>From a graviton, around the buildings of its layer.</summary>
    public SplinePoint[] FindHome(Vector3 graviton, LayerTypeEnum layer)
    {
        var way = ConveyorBeltSplineGeneratorUtils.CreateSpline(graviton, Dispenser, HopperRadius, 0, _generator);
        foreach (var site in sites.Sites.Values.Where(site => site.LayerType == layer))
            ConveyorBeltSplineGeneratorUtils.GoAround(way, site.Position, site.Radius + Clearance);
        ThinOut(way);
        return way;
    }

    /// <summary>The last of the way from a higher layer, which comes through in the singularity.</summary>
    public SplinePoint[] FindFromAbove() => ConveyorBeltSplineGeneratorUtils.CreateSpline(
        Dispenser + _generator.HopperLowerLayerOffset + Scatter(_generator.HopperLowerLayerRandomPlacementRadius),
        Dispenser,
        FadingLength,
        0,
        _generator with { LassoPointCount = 1, LassoCircleAngle = 0 });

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
