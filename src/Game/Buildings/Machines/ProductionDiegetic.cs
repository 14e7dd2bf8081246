namespace Quenvell.UI;

/// <summary>The part of a machine's label that shows how long the current work still takes. Hidden while the machine has no work.</summary>
public sealed class ProductionDiegetic : SceneComponent
{
    [Content] private readonly Widget _timeAndSliderContainer = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Gauge _sliderImage = null!;

    [Service] private readonly Machines _machines = null!;
    [Service] private readonly TimeManager _timers = null!;

    private BlueprintMachine? _machine;
    private string _timer = "";

    protected override void Started()
    {
        _machine = Object.GetInParents<StructureView>() is { } view ? _machines[view.Structure] : null;
        if (_machine is null) return;
        _timer = $"{_machine.Structure}";
        _timeText.Show(_timer, _machine.Timer);
    }

    protected override void Updated()
    {
        if (_machine is null) return;
        _timeAndSliderContainer.Active = _machine.InProduction is not null;
        if (_timeAndSliderContainer.Active) _sliderImage.Value = (float)_timers.RequestCurrentDurationRatio(_timer, _machine.Timer);
    }
}
