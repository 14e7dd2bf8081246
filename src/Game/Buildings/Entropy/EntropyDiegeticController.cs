namespace Quenvell.UI;

/// <summary>Shows on the structure's label which of the six numbers are found, and which one waits.</summary>
public sealed class EntropyDiegeticController : SceneComponent
{
    private EntropyManager _entropy = null!;
    private SignalBus _signalBus = null!;
    private Styles _styles = null!;

    public void Init(EntropyManager entropy, SignalBus signalBus, Styles styles) => (_entropy, _signalBus, _styles) = (entropy, signalBus, styles);

    protected override void Enabled()
    {
        _signalBus.Subscribe<ClaimVantorNumberSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<QuestClaimedSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh()
    {
        var next = _entropy.VantorPlayerNumber - 1;
        var waiting = next == 0 || _entropy.IsNextOpen ? next : -1; // The reward for the structure opens the first one: nobody has built six locks.
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var slot = Object.Children[i];
            slot.Find("CheckedImage")!.Active = i < next;
            slot.Find("QuestionImage")!.Active = i >= next;
            slot.Find("LockedImage")!.Active = i >= next && i != waiting;
            _styles.Apply(slot, i == waiting ? "entropy.next" : "entropy.number");
        }
    }
}
