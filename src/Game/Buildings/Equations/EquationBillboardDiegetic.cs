/*
 * Supplies the equations' button and texts to the billboard; Offer is null unless the next
 * equation is unlocked and affordable.
 */
namespace Quenvell.UI;

public sealed class EquationBillboardDiegetic : SeriesBillboardDiegetic
{
    [Content] private readonly Button _openEquationButton = null!;

    [Service] private readonly EquationManager _equations = null!;

    protected override Button Opener => _openEquationButton;

    protected override string? Offer => _equations.CanClaim() ? "Solve" : null;

    protected override string Look => "See the equations";
}
