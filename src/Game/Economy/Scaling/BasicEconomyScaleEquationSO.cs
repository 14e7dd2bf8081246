namespace Quenvell.Data;

/// <summary>Growth that is fast at first, then ever slower.</summary>
public sealed class BasicEconomyScaleEquationSO : RadiusEconomyScaleEquationSO
{
    protected override float Growth(float way) => Ease.QuadOut.At(way);
}
