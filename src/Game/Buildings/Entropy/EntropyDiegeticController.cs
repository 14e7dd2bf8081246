/*
 * Marks each slot of the label as found, next or locked, once when enabled and again after each
 * ClaimVantorNumberSignal. EntropyManager advances before it fires that signal, so Refresh already
 * reads the new number.
 */
namespace Quenvell.UI;

/// <summary>Shows on the label of the structure which of the six numbers are found, and which one is next.</summary>
public sealed class EntropyDiegeticController : SceneComponent
{
    [Content] private readonly Widget _elements = null!;

    [Service] private readonly EntropyManager _entropy = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Styles _styles = null!;

    protected override void Enabled()
    {
        _signalBus.Subscribe<ClaimVantorNumberSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh()
    {
        // Index of the next slot, counted from 0. If number 3 is next, this is 2: slots 0 and 1
        // are checked, slot 2 shows only the question, and later ones also the lock. With all
        // found, it lies past the last slot.
        var next = _entropy.VantorPlayerNumber - 1;
        for (var i = 0; i < _elements.Children.Count; i++)
        {
            var slot = _elements.Children[i];
            slot.Find("CheckedImage")!.Active = i < next;
            slot.Find("QuestionImage")!.Active = i >= next;
            slot.Find("LockedImage")!.Active = i > next;
            _styles.Apply(slot, i == next ? "entropy.next" : "entropy.number");
        }
    }
}
