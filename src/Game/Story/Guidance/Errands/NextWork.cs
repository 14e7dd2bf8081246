namespace Quenvell.Game;

/// <summary>Finds what the player can do next, and where: for the next mission, or for a loose end after the last mission.</summary>
public sealed class NextWork(
    MissionGuide guide, ErrandPlaces places, LooseEnds ends, PeopleErrands errands, Pastimes pastimes, GravitonTip tip, QuestManager quests,
    EquationManager equations, SpaceGoals space, Destination destination, BoostedWork boosted, GameECSViewsManager views)
{
    /// <summary>In seconds. For a shorter wait nothing else is suggested in the meantime.</summary>
    internal const double ShortWait = 90;

    /// <summary>The next mission, and the loose end that the player has chosen.</summary>
    internal (MissionIDTypeEnum Mission, GameManagerSavableFlagKeysEnum End) Subject => (guide.FindNext()?.MissionIDTypeEnum ?? default, ends.FollowedEnd);

    /// <summary>What this aim is about: its mission, whether something leads the player to it yet, and the loose end that they have chosen.</summary>
    internal (MissionIDTypeEnum Mission, bool IsOpen, GameManagerSavableFlagKeysEnum End) SubjectOf(Errand? aim) =>
        aim is { Mission: not MissionIDTypeEnum.None } mission
            ? (mission.Mission, places.IsAnywhere(mission.Kind) || places.Find(mission) is not null, ends.FollowedEnd)
            : (default, false, ends.FollowedEnd);

    /// <summary>The player's aim, without the steps that may have to come before it.</summary>
    public Errand? FindAim() =>
        guide.FindNext() is { } next ? next.Settings.Errand : FindLooseErrand();

    public (Errand Errand, MissionPlace Place)? Find() => FindAim() is { } aim ? FindFor(aim) : null;

    /// <summary>Finds the work that leads to this aim, and makes its place the player's destination.</summary>
    internal (Errand Errand, MissionPlace Place)? LeadTo(Errand aim)
    {
        destination.ForgetOld(aim.Mission);
        var work = FindFor(aim);
        if (work is ({ Kind: MissionTypeEnum.Spend, IsMeanwhile: true }, _)) tip.NoteGiven();
        destination.Choose(work?.Place);
        return work;
    }

    /// <summary>Returns the star that the player waits for, if it ends so soon that they should stay in space to see it. Otherwise null.</summary>
    internal StarData? FindEndingStar(Errand aim) => places.Find(aim) is { } place && IsEndNear(place) ? place.Wait?.Star : null;

    /// <summary>Returns the place of the player's aim if they can only wait for something there, and nothing else calls them. Otherwise null.</summary>
    internal MissionPlace? FindWait() =>
        FindAim() is { } aim && places.Find(aim) is { MustWait: true } place && FindFor(aim) is null && !IsEndNear(place) && !(views.IsInSpace && space.HasWork)
            ? place
            : null;

    private (Errand Errand, MissionPlace Place)? FindFor(Errand aim)
    {
        var work = FindWork(aim.Mission == MissionIDTypeEnum.None ? FindMaking(aim) : FindStep(aim));
        return boosted.Find(work?.Place) ?? work;
    }

    /// <summary>
    /// Returns the errand and its place, or another errand if this one has to wait. Null if there is no particular place to go to, if the factory makes
    /// what is missing, and while the player should stay in space because a star ends there soon.
    /// </summary>
    private (Errand Errand, MissionPlace Place)? FindWork(Errand errand)
    {
        if (errand.Kind == MissionTypeEnum.Exp) errand = FindTowardsLevel(errand);
        var place = places.Find(errand);
        if (place is { Order: not null } || (place is { } awaited && IsEndNear(awaited))) return null;
        if (place is { MustWait: true })
        {
            if (FindMeanwhile(errand with { Place = place }) is not { } other) return null;
            place = places.Find(other);
            errand = other with { Title = other.Title.Length == 0 ? "" : $"Meanwhile, {StringUtils.Uncapitalize(other.Title)}", IsMeanwhile = true };
        }

        return place is { } found ? (errand, found) : null;
    }

    /// <summary>Whether the player should stay in space, because a wait ends there soon. For a star, this comes even before resources from elsewhere.</summary>
    private bool IsEndNear(in MissionPlace place) =>
        views.IsInSpace && place.Wait is { } wait && wait.CountSeconds() <= ShortWait
        && (wait.Star is not null || place is { MustWait: true, Layer: LayerTypeEnum.Space });

    /// <summary>
    /// Prefers an equation that can be solved, since this opens something new. Otherwise the player gains experience with what they bring home.
    /// </summary>
    private Errand FindTowardsLevel(Errand level)
    {
        var equation = new Errand(MissionTypeEnum.ClaimEquation, "Solve the equation");
        return equations.CanClaim() && places.Find(equation) is not null ? equation : level with { Title = "Experience: fill your storage" };
    }

    /// <summary>Finds something to do while an errand has to wait. A mission that pays some of what the errand waits for comes first.</summary>
    private Errand? FindMeanwhile(Errand errand) => guide.FindPaying(errand) is { } paying ? FindStep(paying.Errand) : FindPastime();

    /// <summary>Returns null in space while there is other work there. Missions come last, since the player gets to them anyway.</summary>
    private Errand? FindPastime() => views.IsInSpace && space.HasWork ? null : pastimes.Find() ?? guide.FindReady()?.Errand;

    /// <summary>Returns the next step of a mission about peoples, who want something made or built first. Other errands are returned as they are.</summary>
    private Errand FindStep(Errand errand) => errand.Kind is MissionTypeEnum.CreateCivilization or MissionTypeEnum.CivilizationTask
        ? errands.FindFor(errand.Kind) ?? errand
        : errand;

    /// <summary>Returns the product that must be made for a loose end about deliveries, if there is one. Other errands are returned as they are.</summary>
    private Errand FindMaking(Errand errand) =>
        errand is { Kind: MissionTypeEnum.CivilizationTask, Place: null }
        && errands.FindFor(errand.Kind, errand.IsForMetropolis) is { Kind: MissionTypeEnum.ResourceType } making
            ? making
            : errand;

    /// <summary>The errand for the loose end that the quest button names after the story.</summary>
    private Errand? FindLooseErrand()
    {
        if (!quests.IsStoryTold || ends.IsEndingDue) return null;
        var end = ends.Find();
        return end.IsNone ? pastimes.Find() : end.Errand;
    }
}
