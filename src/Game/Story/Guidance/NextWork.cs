namespace Quenvell.Game;

/// <summary>What the player can do next, and where: for the next mission, and after the last one for a loose end.</summary>
public sealed class NextWork(
    MissionGuide guide, ErrandPlaces places, LooseEnds ends, PeopleErrands errands, Pastimes pastimes, QuestManager quests, EquationManager equations,
    SpaceGoals space, Destination destination, GameECSViewsManager views)
{
    /// <summary>What the player has on his mind: the next mission, also as soon as it opens, or the loose end that he has chosen.</summary>
    internal (MissionIDTypeEnum Mission, bool IsOpen, GameManagerSavableFlagKeysEnum End) Subject
    {
        get
        {
            var mission = guide.FindNext() is { } next ? quests.GetMissionFromSO(next.MissionIDTypeEnum) : null;
            return (mission?.MissionIDTypeEnum ?? default, mission is not null && guide.HasPlace(mission), quests.FollowedEnd);
        }
    }

    /// <summary>What he is after, whatever comes before it.</summary>
    public Errand? FindAim() =>
        guide.FindNext() is { } next ? quests.GetMissionFromSO(next.MissionIDTypeEnum)?.Errand : FindErrand(views.CurrentLayerType);

    public (Errand Errand, MissionPlace Place)? Find() => FindAim() is { } aim ? FindFor(aim) : null;

    /// <summary>Finds the work that leads to this aim, and makes its place the player's destination.</summary>
    internal (Errand Errand, MissionPlace Place)? LeadTo(Errand aim)
    {
        destination.ForgetOld(aim.Mission);
        var work = FindFor(aim);
        destination.Choose(work?.Place);
        return work;
    }

    private (Errand Errand, MissionPlace Place)? FindFor(Errand aim) => FindWork(aim.Mission == MissionIDTypeEnum.None ? FindMaking(aim) : FindStep(aim));

    /// <summary>The errand and its place, or while that has to wait another one. Null if nothing can be done at any one place.</summary>
    private (Errand Errand, MissionPlace Place)? FindWork(Errand errand)
    {
        if (errand.Kind == MissionTypeEnum.Exp) errand = FindTowardsLevel(errand);
        var place = places.Find(errand);
        if (place is { MustWait: true })
        {
            if (FindMeanwhile(errand) is not { } meanwhile) return null;
            (errand, place) = (meanwhile, places.Find(meanwhile));
        }

        return place is { } found ? (errand, found) : null;
    }

    /// <summary>An equation that he can solve comes first, since it opens something new. Else it counts what he brings home.</summary>
    private Errand FindTowardsLevel(Errand level)
    {
        var equation = new Errand(MissionTypeEnum.ClaimEquation, "Solve the equation");
        return equations.CanClaim() && places.Find(equation) is not null ? equation : level with { Title = "Experience: fill your storage" };
    }

    /// <summary>What can be done while an errand has to wait: first what pays some of what it waits for.</summary>
    private Errand? FindMeanwhile(Errand errand) => guide.FindPaying(errand) is { } paying ? FindStep(paying.Errand) : FindPastime();

    /// <summary>Who is in space stays there as long as something else waits. Other missions come last: their turn comes anyway.</summary>
    private Errand? FindPastime() =>
        views.CurrentLayerType == LayerTypeEnum.Space && space.HasWork ? null : pastimes.Find() ?? guide.FindReady()?.Errand;

    /// <summary>Each people wants something made or built before it comes, and so do those who are there.</summary>
    private Errand FindStep(Errand errand) => errand.Kind is MissionTypeEnum.CreateCivilization or MissionTypeEnum.CivilizationTask
        ? errands.FindFor(errand.Kind) ?? errand
        : errand;

    /// <summary>The same for a loose end, if something has to be made for it. Else it says best itself what it is about.</summary>
    private Errand FindMaking(Errand errand) =>
        errand is { Kind: MissionTypeEnum.CivilizationTask, Place: null }
        && errands.FindFor(errand.Kind, errand.IsForMetropolis) is { Kind: MissionTypeEnum.ResourceType } making
            ? making
            : errand;

    /// <summary>
    /// What the quest button names, which may need no journey. Only what the player has chosen, and what a people still wants that is nearly ready to come,
    /// such as its planet, go before what else waits in space.
    /// </summary>
    private Errand? FindErrand(LayerTypeEnum layer)
    {
        if (!quests.IsStoryTold || ends.IsEndingDue) return null;
        var end = ends.Find();
        var errand = end.IsNone ? pastimes.Find() : end.Errand;
        if (ends.IsChosen(end)) return errand;
        if (layer != LayerTypeEnum.Space || errand is { Kind: MissionTypeEnum.CreateCivilization } or { IsForPay: true } or { Guest: not null }) return errand;
        return space.HasWork ? null : errand;
    }
}
