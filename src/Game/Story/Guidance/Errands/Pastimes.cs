namespace Quenvell.Game;

/// <summary>
/// Finds things to do while missions only wait: an order to deliver, a black hole to feed, a star to light or to tend, an idle machine, or a graviton
/// to improve.
/// </summary>
public sealed class Pastimes(
    CivilizationManager civilizations, GoodTrades trades, TownStages stages, BlackHoleMediator blackHoles, BlackHoleUpgrades growth, Machines machines,
    UsefulWork useful, SpaceGoals space, RegionOffer regions, FieldBargains bargains, GravitonTip tip)
{
    public Errand? Find()
    {
        foreach (var (errand, _) in FindAll()) return errand;
        return null;
    }

    public IEnumerable<string> Tell() => FindAll().Select(static pastime => pastime.Text);

    /// <summary>Names the machines that could work. Empty if there are none.</summary>
    public string TellIdle() => machines.FindIdle().Select(static idle => idle.Machine.Name).ToList() is { Count: > 0 } idle
        ? $"Give the {StringUtils.ToEnumeration(idle, idle.Count)} something to do."
        : "";

    /// <summary>Returns all that can be done, the best first, and how the guide speaks of it.</summary>
    private IEnumerable<(Errand Errand, string Text)> FindAll()
    {
        if (civilizations.GetDataFromSave().FindAll(trades.IsCallFrom) is [var first, ..] waiting)
        {
            // Peoples that have a metropolis can't develop any further.
            var isForMetropolis = waiting.Exists(town => !stages.HasMetropolis(town.CivilizationType));
            yield return (
                new Errand(MissionTypeEnum.CivilizationTask, "Grant a wish") { IsForMetropolis = isForMetropolis },
                $"{civilizations.NameOf(first)} ordered something that you have.");
        }

        if (blackHoles.GetDataFromSave().Exists(growth.CanGrow))
            yield return (new Errand(MissionTypeEnum.BlackHoleUpgrade, "A black hole"), "A black hole has seen enough stars end, and can grow.");
        if (regions.IsDue)
        {
            yield return (
                new Errand(MissionTypeEnum.BuildStars, "Light a star in a far region"), "A far region is still free, and you can pay for its first star.");
        }

        if (space.TellStarWork() is { Length: > 0 } star)
            yield return (new Errand(MissionTypeEnum.CollectStarCore, star) { Place = MissionPlace.Space }, "A star in space waits for you.");
        foreach (var (machine, work) in useful.FindUseful().Take(1))
        {
            var title = $"{(machine is ResearchStationManager ? "Research" : "Make")} {work.NameInText}";
            yield return (new Errand(MissionTypeEnum.ResourceType, title, work.MainProduct), TellIdle());
        }

        if (tip.IsDue && bargains.IsAnyGravitonOne())
            yield return (new Errand(MissionTypeEnum.Spend, "A better graviton", ResourceTypeEnum.Quark), "Some gravitons would do more for a few quarks.");
    }
}
