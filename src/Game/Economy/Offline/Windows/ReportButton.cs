namespace Quenvell.UI;

/// <summary>
/// Leads back to the report about the player's absence, with its other news and the offer to double the gains. It is visible after the player has left the
/// report while something in it still waits for them.
/// </summary>
public sealed class ReportButton : SceneComponent
{
    [Service] private readonly SignalBus _signalBus = null!;

    private AbsenceReport? _report;

    protected override void Created()
    {
        ((Button)Object).Clicked += Open;
        _signalBus.Subscribe<ReportLeftSignal>(signal => Show(signal.Report), Object.Lifetime);
        _signalBus.Subscribe<OpenOfflineRewardsWindowSignal>(() => Show(null), Object.Lifetime);
        Show(null);
    }

    /// <summary>Closes other windows, which would look out behind the report.</summary>
    private void Open()
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _signalBus.Fire(new OpenOfflineRewardsWindowSignal(_report!));
    }

    private void Show(AbsenceReport? report)
    {
        _report = report;
        Object.Active = report is not null;
    }
}
