namespace Quenvell.Game;

/// <summary>
/// What others may ask about absences, and about the income of each second. Rates leave out what stays in the storages of gravitons.
/// Gross is what is made, net what is left of it.
/// </summary>
public sealed class OfflineMediator(Lazy<OfflineManager> offline, Lazy<OfflineRates> rates)
{
    /// <summary>No absence waits to be paid.</summary>
    public bool IsOfflineCalculated() => offline.Value.IsOfflineCalculated;

    public Dictionary<ResourceTypeEnum, double> EvaluateOnlineGrossGlobal() => EvaluateOnlineGross().Sum();

    public Dictionary<ResourceTypeEnum, double> EvaluateOfflineGrossGlobal() => EvaluateOfflineGross().Sum();

    public Dictionary<ResourceTypeEnum, double> EvaluateOnlineNetGlobal() => EvaluateOnlineNet().Sum();

    public Dictionary<ResourceTypeEnum, double> EvaluateOfflineNetGlobal() => EvaluateOfflineNet().Sum();

    public OfflineDataContainer EvaluateOnlineGross() => rates.Value.Evaluate(AutomationTypeEnum.Online, isNet: false);

    public OfflineDataContainer EvaluateOfflineGross() => rates.Value.Evaluate(AutomationTypeEnum.Offline, isNet: false);

    public OfflineDataContainer EvaluateOnlineNet() => rates.Value.Evaluate(AutomationTypeEnum.Online, isNet: true);

    public OfflineDataContainer EvaluateOfflineNet() => rates.Value.Evaluate(AutomationTypeEnum.Offline, isNet: true);
}
