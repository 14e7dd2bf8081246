namespace Quenvell.Game;

/// <summary>What others may ask about black holes.</summary>
public sealed class BlackHoleMediator
{
    public Func<List<BlackHoleData>?>? DataListFromSaveRequested { get; set; }

    public Func<string, BlackHoleData?>? DataFromSaveRequested { get; set; }

    public Func<BlackHoleData?>? CurrentBlackHoleRequested { get; set; }

    public Func<BlackHoleUpgradeSO?>? BlackHoleSettingsRequested { get; set; }

    /// <summary>The live list.</summary>
    public List<BlackHoleData>? GetDataFromSave() => DataListFromSaveRequested?.Invoke();

    public BlackHoleData? GetDataFromSave(string uid) => DataFromSaveRequested?.Invoke(uid);

    /// <summary>The one that the player is at.</summary>
    public BlackHoleData? GetCurrentBlackHole() => CurrentBlackHoleRequested?.Invoke();

    public BlackHoleUpgradeSO? GetBlackHoleSettings() => BlackHoleSettingsRequested?.Invoke();
}
