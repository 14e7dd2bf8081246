namespace Quenvell.Game;

/// <summary>What the player can do next with what his absence has brought.</summary>
public sealed class AbsenceUse(
    CivilizationManager towns, TownWishes wishes, TownStages stages, PlanetManager planets, NextUpgrade upgrades, WayToPlanet way, SignalBus signalBus)
{
    /// <summary>"enough for a city on Tolvennab" or "enough quarks for an upgrade: more storage", and what leads there. Null if there is nothing.</summary>
    public (string Text, Action Lead)? Find(IReadOnlyDictionary<ResourceTypeEnum, int> gains)
    {
        foreach (var town in towns.GetDataFromSave().OrderByDescending(stages.GrowthOf))
        {
            var grown = stages.TellGrown(town, wishes.CountGrantable(town));
            if (grown.Length > 0 && planets.GetDataFromSave(town.UID) is { } planet)
                return ($"enough for {grown} on {planets.GetFullName(planet)}", () => way.Take(planet));
        }

        var window = new WindowSignal { WindowType = WindowTypeEnum.UpgradesWindow, State = true };
        return upgrades.TellUse(gains.GetValueOrDefault(ResourceTypeEnum.Quark)) is { Length: > 0 } use ? (use, () => signalBus.Fire(window)) : null;
    }
}
