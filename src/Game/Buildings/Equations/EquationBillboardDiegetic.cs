namespace Quenvell.UI;

public sealed class EquationBillboardDiegetic : SeriesBillboardDiegetic
{
    [Content] private readonly Button _openEquationButton = null!;

    private EquationManager _equations = null!;

    protected override Button Opener => _openEquationButton;

    protected override string? Offer => _equations.CanClaim() ? "Solve" : null;

    protected override string Look => "See the equations";

    public void Init(EquationManager equations) => _equations = equations;
}
