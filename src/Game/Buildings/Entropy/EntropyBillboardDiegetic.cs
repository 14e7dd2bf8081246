namespace Quenvell.UI;

/// <summary>Offers the next throw of the dice, and after the last one the numbers that were found.</summary>
public sealed class EntropyBillboardDiegetic : QuestBillboardDiegetic
{
    [Content] private readonly Button _openVantorButton = null!;

    private EntropyManager _entropy = null!;

    public void Init(EntropyManager entropy) => _entropy = entropy;

    protected override void Enabled() => _openVantorButton.Find<Label>("Text").Text = _entropy.HasAll ? "See the numbers" : "Roll the dice";
}
