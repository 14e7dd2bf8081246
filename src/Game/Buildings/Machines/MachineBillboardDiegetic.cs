namespace Quenvell.UI;

/// <summary>The billboard of a machine. Shows the current work and finishes it for Skipits, or opens the window for new work.</summary>
public sealed class MachineBillboardDiegetic : QuestBillboardDiegetic
{
    [Content] private readonly Label _productText = null!;
    [Content] private readonly TimerPanel _timer = null!;
    [Content] private readonly Button _openButton = null!;

    [Service] private readonly Machines _machines = null!;

    private BlueprintMachine _machine = null!;

    /// <summary>Whether the window is also useful while the machine works.</summary>
    public bool OpensWhileWorking { get; set; }

    protected override void Created()
    {
        base.Created();
        _machine = _machines[Structure];
        _openButton.Clicked += _machine.OpenWindow;
    }

    protected override void Enabled()
    {
        _timer.Show($"{Structure}", _machine.Timer);
        Updated();
    }

    protected override void Updated()
    {
        _timer.Object.Active = _timer.IsRunning;
        _openButton.Active = OpensWhileWorking || !_timer.IsRunning;
        _productText.Text = _machine.InProduction?.DisplayName ?? "Idle";
    }
}
