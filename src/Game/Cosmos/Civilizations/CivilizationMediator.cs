namespace Quenvell.Game;

/// <summary>What others may ask about civilizations.</summary>
public sealed class CivilizationMediator
{
    public Func<List<CivilizationData>?>? DataListFromSaveRequested { get; set; }

    public Func<string, CivilizationData?>? DataFromSaveRequested { get; set; }

    public Func<Dictionary<CivilizationTypeEnum, CivilizationSO>?>? CivilizationSettingsRequested { get; set; }

    /// <summary>The live list.</summary>
    public List<CivilizationData>? GetDataFromSave() => DataListFromSaveRequested?.Invoke();

    /// <summary>The one on a planet, by whose UID it goes.</summary>
    public CivilizationData? GetDataFromSave(string uid) => DataFromSaveRequested?.Invoke(uid);

    public Dictionary<CivilizationTypeEnum, CivilizationSO>? GetCivilizationSettings() => CivilizationSettingsRequested?.Invoke();
}
