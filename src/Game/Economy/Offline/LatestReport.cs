namespace Quenvell.Game;

/// <summary>
/// Keeps the latest report about an absence while anything in it waits for the player, also after a restart of the game. Each change is saved in one step with
/// the payment that belongs to it, so that nothing is doubled twice.
/// </summary>
public sealed class LatestReport(SaveManager saveManager, Func<IEnumerable<IProducers>> producers)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.LatestReport), IInitializable
{
    private const string Gravitons = "Graviton";

    [SaveField] private AbsenceData? _data;

    private OpenOfflineRewardsWindowSignal? _report;
    private bool _isEarlier;

    public void Initialize()
    {
        LoadFields();
        _isEarlier = _data is not null;
        if (_data is not null) _report = Restore(_data);
    }

    /// <summary>Whether another report than this one waits for the player.</summary>
    public bool HasOther(OpenOfflineRewardsWindowSignal report) => _data is not null && report != _report;

    /// <summary>Returns the report that the player had when the game was closed, but only once, and only if there is no newer one.</summary>
    public OpenOfflineRewardsWindowSignal? TakeEarlier()
    {
        if (!_isEarlier) return null;
        _isEarlier = false;
        return _report;
    }

    /// <summary>Replaces the report. The better of both offers to double the gains stays.</summary>
    public void Keep(OpenOfflineRewardsWindowSignal report)
    {
        if (_report is not null) report.TakeOffer(_report);
        _report = report;
        _isEarlier = false;
        Save(report);
    }

    /// <summary>Saves what the player has done with a report.</summary>
    /// <param name="isOver">Whether nothing in it waits for the player any more.</param>
    public void Save(OpenOfflineRewardsWindowSignal report, bool isOver = false)
    {
        if (report != _report) return;
        _data = isOver ? null : Describe(report);
        SaveFields(forceImmediateWrite: true);
    }

    private static AbsenceData Describe(OpenOfflineRewardsWindowSignal report) => new()
    {
        Time = report.Time,
        TimeAway = report.TimeAway,
        Made = report.ProducerOfflineResources.Select(static made => KeyValuePair.Create(made.Key.ProducerName, made.Value))
            .Append(KeyValuePair.Create(Gravitons, report.GravitonOfflineResources)).ToDictionary(),
        Work =
        [
            .. report.Ready.Where(static ready => ready.Kind is PromiseKindEnum.Product or PromiseKindEnum.Recipe).Select(static ready => new FinishedWorkData
            {
                Kind = ready.Kind, Name = ready.Name, Gain = ready.Gain, Resource = ready.Resource, Amount = ready.Amount, Building = ready.Building,
            }),
        ],
        Doubling = report.Doubling,
        Doubled = report.Doubled,
        IsClaimed = report.IsClaimed,
        Promised = report.Promised,
    };

    private OpenOfflineRewardsWindowSignal Restore(AbsenceData data) => new()
    {
        Time = data.Time,
        TimeAway = data.TimeAway,
        GravitonOfflineResources = data.Made.GetValueOrDefault(Gravitons) ?? [],
        ProducerOfflineResources = new(
            from feature in producers()
            where data.Made.ContainsKey(feature.ProducerName)
            select KeyValuePair.Create(feature, data.Made[feature.ProducerName])),
        Ready =
        [
            .. data.Work.Select(static work => new Promise(work.Kind, work.Name, work.Gain)
            {
                Resource = work.Resource, Amount = work.Amount, Building = work.Building,
            }),
        ],
        Doubling = data.Doubling,
        Doubled = data.Doubled,
        IsClaimed = data.IsClaimed,
        Promised = data.Promised,
    };
}
