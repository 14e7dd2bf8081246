namespace Quenvell.Data;

/// <summary>Grows as its curve says.</summary>
public sealed class AutomationEconomyScaleEquationSO : RadiusEconomyScaleEquationSO
{
    /// <summary>From 0 to 1.</summary>
    public Curve AnimationCurve { get; set; } = [];

    protected override float Growth(float way) => AnimationCurve.At(way);
}
