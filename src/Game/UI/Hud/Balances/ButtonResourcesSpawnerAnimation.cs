namespace Quenvell.UI;

/// <summary>Lets the sum of what the player gains at once rise over the button of all resources.</summary>
public sealed class ButtonResourcesSpawnerAnimation : WidgetComponent
{
    [Service] private readonly GlobalBoosters _boosters = null!;
    [Service] private readonly FloatingTexts _floatingTexts = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => _signalBus.Subscribe<ResourcesSignal>(OnGain, Object.Lifetime);

    private void OnGain(ResourcesSignal signal)
    {
        if (signal.ResourceOperationType != ResourceOperationTypeEnum.Add) return;
        var gain = _boosters.Boost(signal.Resources).Values.Where(static amount => amount > 0).Sum();
        if (gain >= 1) _floatingTexts.Show("+" + NumberUtils.ToShortScale(gain), Widget, isScattered: true);
    }
}
