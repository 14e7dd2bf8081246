namespace Quenvell.Game;

/// <summary>Creates the paths of the cosmic strings of a layer. All of them end in the singularity.</summary>
public sealed class ConveyorBeltWays(ConveyorBeltConfigurationSO configuration)
{
    private const float HopperRadius = 20;

    /// <summary>World units over which strings from higher layers fade in.</summary>
    private const float FadingLength = 8;

    /// <summary>Distances from the singularity at which strings begin to fade and are gone, so that many strings don't hide it.</summary>
    private const float DrawnIn = 30, Gone = 8;

    /// <summary>The end of all strings, below the singularity.</summary>
    private static readonly Vector3 Dispenser = new(0, -2, 0);

    private readonly ConveyorBeltGeneratorConfiguration _generator = configuration.GeneratorConfiguration;
    private readonly ConveyorBeltSplineAnimationConfiguration _sway = new();
    private readonly SeededRandom _random = new(23);

    public CosmicString FindHome(Vector3 graviton)
    {
        var way = ConveyorBeltSplineGeneratorUtils.CreateSpline(graviton, Dispenser, HopperRadius, 0, _generator);
        foreach (ref var point in way.AsSpan())
        {
            var seen = Math.Clamp((Vector3.Distance(point.Position, Dispenser) - Gone) / (DrawnIn - Gone), 0, 1);
            point = point with { Values = point.Values with { X = Math.Min(point.Values.X, seen) } };
        }

        return new CosmicString(way, _sway);
    }

    /// <summary>Returns the last part of a string from a higher layer, which becomes visible near the singularity.</summary>
    public CosmicString FindFromAbove() => new(
        ConveyorBeltSplineGeneratorUtils.CreateSpline(
            Dispenser + _generator.HopperLowerLayerOffset + Scatter(_generator.HopperLowerLayerRandomPlacementRadius),
            Dispenser,
            FadingLength,
            0,
            _generator with { LassoPointCount = 1, LassoCircleAngle = 0 }),
        _sway);

    private Vector3 Scatter(float radius)
    {
        var (sin, cos) = MathF.SinCos(_random.Part() * MathF.Tau);
        return new Vector3(sin, 0, cos) * (_random.Part() * radius);
    }
}
