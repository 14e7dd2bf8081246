namespace Quenvell.UI;

/// <summary>Handles a press on a button from the sound to the click. If the button is hidden or disabled in the meantime, the click is dropped.</summary>
internal sealed class ButtonPress : SceneComponent
{
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;

    private bool _isUnderWay;

    internal void Begin(GenericButton button)
    {
        if (_isUnderWay || !IsEnabled || !button.IsInteractable) return;
        _isUnderWay = true;
        if (button.Sound != AudioClipTypeEnum.None) _signalBus.PlaySound(button.Sound);
        button.Accept();
        _waits.Start(() => Finish(button, WhileEnabled));
    }

    protected override void Disabled() => _isUnderWay = false;

    private async Task Finish(GenericButton button, Lifetime shown)
    {
        if (button.Delay > 0) await _waits.Seconds(button.Delay, shown);
        else await _waits.NextTick(shown);
        _isUnderWay = false;
        if (button.IsInteractable) button.ExecuteLogic();
    }
}
