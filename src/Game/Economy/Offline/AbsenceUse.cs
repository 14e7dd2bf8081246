namespace Quenvell.Game;

/// <summary>What the player can do next with what his absence has brought.</summary>
public sealed class AbsenceUse(CivilizationManager towns, TownWishes wishes, TownStages stages, PlanetManager planets, NextUpgrade upgrades)
{
    /// <summary>"enough for a city on Tolvennab" or "enough quarks for an upgrade: more storage", or nothing.</summary>
    public string Tell(IReadOnlyDictionary<ResourceTypeEnum, int> gains)
    {
        foreach (var town in towns.GetDataFromSave().OrderByDescending(stages.GrowthOf))
        {
            var grown = stages.TellGrown(town, wishes.CountGrantable(town));
            if (grown.Length > 0 && planets.GetDataFromSave(town.UID) is { } planet) return $"enough for {grown} on {planets.GetFullName(planet)}";
        }

        return upgrades.TellUse(gains.GetValueOrDefault(ResourceTypeEnum.Quark));
    }
}
