namespace Quenvell.Game;

/// <summary>What can be done while missions only wait: an order to deliver, a black hole to feed, a machine that stands idle, a graviton to reward.</summary>
public sealed class Pastimes(
    CivilizationManager civilizations, CivilizationsSO peoples, BlackHoleMediator blackHoles, BlackHoleUpgrades growth, Machines machines,
    FieldBargains bargains)
{
    /// <summary>As an errand, with what the player reads of it. Null if there is nothing.</summary>
    public MissionSO? Find()
    {
        if (civilizations.GetDataFromSave().Exists(civilizations.AwaitsDelivery))
            return new() { MissionTypeEnum = MissionTypeEnum.CivilizationTask, MissionTitle = "Delivery" };
        if (CanGrow()) return new() { MissionTypeEnum = MissionTypeEnum.BlackHoleUpgrade, MissionTitle = "Black hole" };
        foreach (var (machine, work) in machines.FindIdle())
        {
            return new()
            {
                MissionTypeEnum = MissionTypeEnum.ResourceType,
                MissionTitle = $"{machine.Name} is idle",
                TargetMissionResourceType = work.MainProduct,
            };
        }

        return bargains.IsAnyGravitonOne()
            ? new() { MissionTypeEnum = MissionTypeEnum.Spend, MissionTitle = "A better graviton", TargetMissionResourceType = ResourceTypeEnum.Quark }
            : null;
    }

    /// <summary>All of it, in a sentence for each.</summary>
    public IEnumerable<string> Tell()
    {
        if (civilizations.GetDataFromSave().Find(civilizations.AwaitsDelivery) is { } people)
            yield return $"{peoples.Civilizations[people.CivilizationType].Name} ordered something that you have.";
        if (CanGrow()) yield return "A black hole has seen enough stars end, and can grow.";
        if (machines.TellIdle() is { Length: > 0 } idle) yield return $"{idle}.";
        if (bargains.IsAnyGravitonOne()) yield return "Some gravitons would do more for a few quarks.";
    }

    private bool CanGrow() => blackHoles.GetDataFromSave().Exists(growth.HasEnoughStars);
}
