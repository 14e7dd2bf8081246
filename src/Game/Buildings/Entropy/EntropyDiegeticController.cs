namespace Quenvell.UI;

/// <summary>
/// Shows on the label of the structure which of the six numbers are found, and which one is next. The reward for the structure unlocks the first number. While
/// this reward waits, the label asks for it.
/// </summary>
public sealed class EntropyDiegeticController : SceneComponent
{
    [Content] private readonly Widget _elements = null!;
    [Content] private readonly Label _claimFirst = null!;

    [Service] private readonly EntropyManager _entropy = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Styles _styles = null!;

    protected override void Enabled()
    {
        _signalBus.Subscribe<ClaimVantorNumberSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<MissionCompleteSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<QuestClaimedSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh()
    {
        var next = _entropy.VantorPlayerNumber - 1;
        var waiting = next == 0 || _entropy.IsNextOpen ? next : -1; // A new structure doesn't show six locks.
        for (var i = 0; i < _elements.Children.Count; i++)
        {
            var slot = _elements.Children[i];
            slot.Find("CheckedImage")!.Active = i < next;
            slot.Find("QuestionImage")!.Active = i >= next;
            slot.Find("LockedImage")!.Active = i >= next && i != waiting;
            _styles.Apply(slot, i == waiting ? "entropy.next" : "entropy.number");
        }

        _claimFirst.Active = _entropy.OpensWithReward;
    }
}
