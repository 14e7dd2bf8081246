namespace Quenvell.Data;

/// <summary>Growth that follows a configured curve.</summary>
public sealed class AutomationEconomyScaleEquationSO : RadiusEconomyScaleEquationSO
{
    /// <summary>Growth over the distance, both from 0 to 1.</summary>
    public Curve AnimationCurve { get; set; } = [];

    protected override float Growth(float way) => AnimationCurve.At(way);
}
