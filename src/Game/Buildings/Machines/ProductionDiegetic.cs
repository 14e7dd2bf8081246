namespace Quenvell.UI;

/// <summary>The label of a machine. Shows the current work and the time that is left, or that the machine waits for work.</summary>
public sealed class ProductionDiegetic : SceneComponent
{
    [Content] private readonly Widget _running = null!;
    [Content] private readonly ResourceIcon _product = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Gauge _sliderImage = null!;
    [Content] private readonly Widget _idle = null!;

    [Service] private readonly Machines _machines = null!;
    [Service] private readonly TimeManager _timers = null!;

    private BlueprintMachine? _machine;
    private string _building = "";

    protected override void Started()
    {
        _machine = Object.GetInParents<StructureView>() is { } view ? _machines[view.Structure] : null;
        if (_machine is null) return;
        _building = $"{_machine.Structure}";
        _timeText.Show(_building, _machine.Timer);
    }

    protected override void Updated()
    {
        if (_machine is null) return;
        var blueprint = _machine.InProduction;
        _running.Active = blueprint is not null;
        _idle.Active = blueprint is null;
        if (blueprint is null) return;
        _product.Resource = blueprint.MainProduct;
        _sliderImage.Value = (float)_timers.RequestCurrentDurationRatio(_building, _machine.Timer);
    }
}
