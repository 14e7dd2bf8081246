namespace Quenvell.Game;

/// <summary>
/// What others may ask about absences, and about the income of each second. Rates leave out what stays in the storages of gravitons.
/// Gross is what is made, net what is left of it.
/// </summary>
public sealed class OfflineMediator
{
    public Func<AutomationTypeEnum, bool, OfflineDataContainer>? RatesRequested { get; set; }

    public Func<bool>? IsOfflineCalculatedRequested { get; set; }

    /// <summary>No absence waits to be paid.</summary>
    public bool IsOfflineCalculated() => IsOfflineCalculatedRequested?.Invoke() ?? true;

    public Dictionary<ResourceTypeEnum, double>? EvaluateOnlineGrossGlobal() => EvaluateOnlineGross()?.Sum();

    public Dictionary<ResourceTypeEnum, double>? EvaluateOfflineGrossGlobal() => EvaluateOfflineGross()?.Sum();

    public Dictionary<ResourceTypeEnum, double>? EvaluateOnlineNetGlobal() => EvaluateOnlineNet()?.Sum();

    public Dictionary<ResourceTypeEnum, double>? EvaluateOfflineNetGlobal() => EvaluateOfflineNet()?.Sum();

    public OfflineDataContainer? EvaluateOnlineGross() => RatesRequested?.Invoke(AutomationTypeEnum.Online, false);

    public OfflineDataContainer? EvaluateOfflineGross() => RatesRequested?.Invoke(AutomationTypeEnum.Offline, false);

    public OfflineDataContainer? EvaluateOnlineNet() => RatesRequested?.Invoke(AutomationTypeEnum.Online, true);

    public OfflineDataContainer? EvaluateOfflineNet() => RatesRequested?.Invoke(AutomationTypeEnum.Offline, true);
}
