namespace Quenvell.Game;

/// <summary>
/// Keeps the latest report about an absence while anything in it waits for the player, also after a restart of the game. Each change is saved in one step with
/// the payment that belongs to it, so that nothing is doubled twice.
/// </summary>
public sealed class LatestReport(SaveManager saveManager) : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.LatestReport), IInitializable
{
    [SaveField] private AbsenceData? _data;

    private bool _isEarlier;

    public void Initialize()
    {
        LoadFields();
        _isEarlier = _data is not null;
    }

    /// <summary>Whether another report than this one waits for the player.</summary>
    public bool HasOther(AbsenceReport report) => _data is not null && _data != report.Data;

    /// <summary>Returns the report that the player had when the game was closed, but only once, and only if there is no newer one.</summary>
    public AbsenceReport? TakeEarlier()
    {
        if (!_isEarlier) return null;
        _isEarlier = false;
        return new AbsenceReport(_data!);
    }

    /// <summary>Replaces the report. The better of both offers to double the gains stays, and the other one ends.</summary>
    public void Keep(AbsenceReport report)
    {
        if (HasOther(report))
        {
            if (CollectionUtils.Sum(_data!.Doubling) > CollectionUtils.Sum(report.Data.Doubling)) report.Data.Doubling = _data.Doubling;
            _data.Doubling = [];
        }

        (_data, _isEarlier) = (report.Data, false);
        SaveFields(forceImmediateWrite: true);
    }

    /// <summary>Saves what the player has done with a report.</summary>
    /// <param name="isOver">Whether nothing in it waits for the player any more.</param>
    public void Save(AbsenceReport report, bool isOver = false)
    {
        if (report.Data != _data) return;
        if (isOver) _data = null;
        SaveFields(forceImmediateWrite: true);
    }
}
