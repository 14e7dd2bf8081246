namespace Quenvell.Game;

/// <summary>
/// Finds things to do while missions only wait: an order to deliver, a black hole to feed, an idle machine, a star to tend, or a graviton to improve.
/// </summary>
public sealed class Pastimes(
    CivilizationManager civilizations, GoodTrades trades, TownStages stages, CivilizationsSO peoples, BlackHoleMediator blackHoles, BlackHoleUpgrades growth,
    Machines machines, SpaceGoals space, FieldBargains bargains)
{
    public Errand? Find()
    {
        if (civilizations.GetDataFromSave().FindAll(trades.IsAnyIn) is [_, ..] waiting)
        {
            return new Errand(MissionTypeEnum.CivilizationTask, "Grant a wish")
            {
                // Peoples that have a metropolis can't develop any further.
                IsForMetropolis = waiting.Exists(town => !stages.HasMetropolis(town.CivilizationType)),
            };
        }

        if (CanGrow()) return new Errand(MissionTypeEnum.BlackHoleUpgrade, "A black hole");
        foreach (var (machine, work) in machines.FindIdle()) return new Errand(MissionTypeEnum.ResourceType, $"Work for the {machine.Name}", work.MainProduct);
        if (space.IsStarWaiting) return new Errand(MissionTypeEnum.CollectStarCore, "A star waits") { Place = MissionPlace.Space };
        return bargains.IsAnyGravitonOne() ? new Errand(MissionTypeEnum.Spend, "A better graviton", ResourceTypeEnum.Quark) : null;
    }

    public IEnumerable<string> Tell()
    {
        if (civilizations.GetDataFromSave().Find(trades.IsAnyIn) is { } people)
            yield return $"{peoples.Civilizations[people.CivilizationType].Name} ordered something that you have.";
        if (CanGrow()) yield return "A black hole has seen enough stars end, and can grow.";
        if (TellIdle() is { Length: > 0 } idle) yield return idle;
        if (space.IsStarWaiting) yield return "A star in space waits for you.";
        if (bargains.IsAnyGravitonOne()) yield return "Some gravitons would do more for a few quarks.";
    }

    /// <summary>Names the machines that could work. Empty if there are none.</summary>
    public string TellIdle() => machines.FindIdle().Select(static idle => idle.Machine.Name).ToList() is { Count: > 0 } idle
        ? $"Give the {StringUtils.ToEnumeration(idle, idle.Count)} something to do."
        : "";

    private bool CanGrow() => blackHoles.GetDataFromSave().Exists(growth.CanGrow);
}
