namespace Quenvell.UI;

/// <summary>
/// Lets the sum of what the player gains rise over the button of all resources. Gains that follow each other quickly share a text, so that it can be read.
/// </summary>
public sealed class ButtonResourcesSpawnerAnimation : WidgetComponent
{
    /// <summary>Seconds until a text has risen so far that the next one doesn't cover it.</summary>
    private const float SecondsBetween = 0.5f;

    [Service] private readonly GlobalBoosters _boosters = null!;
    [Service] private readonly FloatingTexts _floatingTexts = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private double _gain;
    private float _wait;

    protected override void Enabled()
    {
        _gain = 0;
        _signalBus.Subscribe<ResourcesSignal>(OnGain, WhileEnabled);
    }

    protected override void Updated()
    {
        _wait -= _time.Delta;
        if (_wait > 0 || _gain < 1) return;
        _floatingTexts.Show("+" + NumberUtils.ToShortScale(_gain), Widget, isScattered: true);
        (_gain, _wait) = (0, SecondsBetween);
    }

    private void OnGain(ResourcesSignal signal)
    {
        if (signal.ResourceOperationType != ResourceOperationTypeEnum.Add) return;
        foreach (var (resource, amount) in signal.Resources)
            if (amount > 0) _gain += signal.IsExact ? amount : _boosters.Boost(resource, amount);
    }
}
