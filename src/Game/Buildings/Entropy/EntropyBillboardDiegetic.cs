namespace Quenvell.UI;

/// <summary>Offers the next throw of the dice, and while none is open the numbers that were found.</summary>
public sealed class EntropyBillboardDiegetic : QuestBillboardDiegetic
{
    [Content] private readonly Button _openVantorButton = null!;

    private EntropyManager _entropy = null!;
    private SignalBus _signalBus = null!;

    public void Init(EntropyManager entropy, SignalBus signalBus) => (_entropy, _signalBus) = (entropy, signalBus);

    protected override void Enabled()
    {
        _signalBus.Subscribe<QuestClaimedSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<ClaimVantorNumberSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh() => _openVantorButton.Find<Label>("Text").Text = _entropy.IsNextOpen ? "Roll the dice" : "See the numbers";
}
