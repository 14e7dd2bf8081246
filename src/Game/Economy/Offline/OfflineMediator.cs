namespace Quenvell.Game;

/// <summary>
/// Answers questions of other features about absences and the income per second. Rates leave out what stays in the storages of gravitons. Gross is all that is
/// made, net is what is left after costs.
/// </summary>
public sealed class OfflineMediator(OfflineManager offline, OfflineRates rates)
{
    /// <summary>Whether no absence waits to be paid.</summary>
    public bool IsOfflineCalculated() => offline.IsOfflineCalculated;

    public Dictionary<ResourceTypeEnum, double> EvaluateOnlineGrossGlobal() => EvaluateOnlineGross().Sum();

    public Dictionary<ResourceTypeEnum, double> EvaluateOfflineGrossGlobal() => EvaluateOfflineGross().Sum();

    public Dictionary<ResourceTypeEnum, double> EvaluateOnlineNetGlobal() => EvaluateOnlineNet().Sum();

    public Dictionary<ResourceTypeEnum, double> EvaluateOfflineNetGlobal() => EvaluateOfflineNet().Sum();

    public OfflineDataContainer EvaluateOnlineGross() => rates.Evaluate(AutomationTypeEnum.Online, isNet: false);

    public OfflineDataContainer EvaluateOfflineGross() => rates.Evaluate(AutomationTypeEnum.Offline, isNet: false);

    public OfflineDataContainer EvaluateOnlineNet() => rates.Evaluate(AutomationTypeEnum.Online, isNet: true);

    public OfflineDataContainer EvaluateOfflineNet() => rates.Evaluate(AutomationTypeEnum.Offline, isNet: true);
}
