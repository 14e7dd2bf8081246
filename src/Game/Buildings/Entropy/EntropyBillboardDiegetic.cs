namespace Quenvell.UI;

public sealed class EntropyBillboardDiegetic : SeriesBillboardDiegetic
{
    [Content] private readonly Button _openVantorButton = null!;

    [Service] private readonly EntropyManager _entropy = null!;

    protected override Button Opener => _openVantorButton;

    protected override string? Offer => _entropy.CanClaim() ? "Roll the dice" : null;

    protected override string Look => "See the numbers";
}
