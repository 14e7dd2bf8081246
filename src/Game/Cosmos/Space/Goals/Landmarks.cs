namespace Quenvell.Game;

/// <summary>
/// Finds landmarks for the player: the star of the current solar system or an atom that is still loose around its core, or the nearest star, people, black
/// hole, sleeping region and new sight of a sector. A black hole that can grow comes before nearer ones, and a star that the player can light first.
/// </summary>
public sealed class Landmarks(
    SpaceMediator space, StarMediator stars, StarSites sites, SpareGoals spare, BlackHoleMediator blackHoles, BlackHoleUpgrades growth,
    CivilizationMediator civilizations, SleepingRegions sleeping, StarExplosionParticles dust, SpaceSights sights, GameTime time)
{
    /// <summary>Landmarks in nearly the same direction share one sign. This is the cosine of the greatest angle between them.</summary>
    private const float SameWay = 0.9f;

    private readonly WayGoal?[] _nearest = new WayGoal?[Enum.GetValues<LandmarkEnum>().Length];
    private (double Time, Vector3 From)? _searched;

    public IEnumerable<WayGoal> BlackHoles => blackHoles.GetDataFromSave().Select(Of);

    /// <summary>Whether two places lie in nearly the same direction.</summary>
    public static bool ShareWay(Vector3 one, Vector3 other, Vector3 from) => Vector3.Dot((one - from).Direction(), (other - from).Direction()) > SameWay;

    /// <summary>Returns the nearest landmark of a kind. Null if there is none, or if an earlier kind already marks the same direction.</summary>
    public WayGoal? Find(LandmarkEnum kind, Vector3 from)
    {
        if (space.ShownStar is { } shown) return kind == LandmarkEnum.Star ? FindLooseAtom(shown) ?? Of(shown) : null;
        if (!space.IsOverSector) return null;
        if (_searched != (time.Elapsed, from)) Search(from);
        if (_nearest[(int)kind] is not { } found) return null;
        for (var other = 0; other < (int)kind; other++)
        {
            if (_nearest[other] is { } first && ShareWay(first.Place, found.Place, from)) return null;
        }

        return found;
    }

    /// <summary>Returns everything in the current view that is visible from far away.</summary>
    public List<WayGoal> FindAll()
    {
        if (space.ShownStar is { } shown) return [Of(shown)];
        return space.IsOverSector ? [.. BlackHoles, .. stars.GetDataFromSave().Select(star => Of(star))] : [];
    }

    /// <summary>Returns a landmark with the name of the star, either for the star itself or for a people that lives there.</summary>
    public WayGoal Of(StarData star, string sign = "star") => new(stars.GetStarName(star.NameIndex), sign, star.StarPosition);

    private WayGoal Of(BlackHoleData hole) =>
        SpaceGoalFinder.GoalAt(hole.WorldPosition, SpaceGoalEnum.BlackHole) with
        {
            Name = growth.HasEnoughStars(hole) ? $"{stars.GetNameOf(hole)}  <color=Gold>can grow</color>" : stars.GetNameOf(hole),
        };

    private WayGoal? FindLooseAtom(StarData star) =>
        star.CurrentStarState == StarStateEnum.StarCore && dust.FindNearest() is { } atom ? new WayGoal("Loose atom", "atom", atom) : null;

    /// <summary>Runs once for all kinds, since each is compared with the earlier ones.</summary>
    private void Search(Vector3 from)
    {
        _searched = (time.Elapsed, from);
        for (var kind = 0; kind < _nearest.Length; kind++) _nearest[kind] = FindNearest((LandmarkEnum)kind, from);
    }

    private WayGoal? FindNearest(LandmarkEnum kind, Vector3 from)
    {
        return kind switch
        {
            LandmarkEnum.People => civilizations.GetDataFromSave().Select(people => stars.GetDataFromSave(people.ParentUID)).OfType<StarData>()
                .MinBy(WayToStar) is { } home ? Of(home, "people") : null,
            LandmarkEnum.BlackHole => blackHoles.GetDataFromSave().MinBy(hole => (!growth.HasEnoughStars(hole), WayTo(hole.WorldPosition))) is { } hole
                ? Of(hole)
                : null,
            LandmarkEnum.Region => FindRegions().MinBy(place => WayTo(place!.Value)) is { } region ? new WayGoal("Sleeping region", "galaxy", region) : null,
            LandmarkEnum.Sight => sights.FindNewFar() is { } sight
                ? new WayGoal("A new sight", "eye", Wonder.AboveOf(sight.Place))
                : null,
            _ => FindSite(from) ?? (stars.GetDataFromSave().MinBy(WayToStar) is { } star ? Of(star) : null),
        };

        float WayToStar(StarData star) => WayTo(star.StarPosition);

        float WayTo(Vector3 place) => Vector3.DistanceSquared(place, from);
    }

    /// <summary>
    /// Returns the nearest free site that the player can pay for and whose star is good for something, or null. The site takes its price as soon as they come,
    /// so the sign names it.
    /// </summary>
    private WayGoal? FindSite(Vector3 from)
    {
        var multiplier = sites.CostMultiplier;
        var site = sites.FindUnfinished().Where(site => !site.IsBuilt && sites.CanPay(site, multiplier) && !spare.Contains(GoalAt(site)))
            .MinBy(site => Vector3.DistanceSquared(site.WorldPosition, from));
        if (site is null) return null;
        var goal = GoalAt(site);
        return goal with { Name = $"{goal.Name}  <color=green>{ResourceTexts.Tell(sites.GetMissing(site, multiplier))}</color>" };
    }

    private static WayGoal GoalAt(StructureData site) => SpaceGoalFinder.GoalAt(site.WorldPosition, SpaceGoalEnum.StarSite) with { Site = site };

    /// <summary>Returns nothing before a black hole has grown.</summary>
    private IEnumerable<Vector3?> FindRegions() => blackHoles.GetDataFromSave().Exists(static hole => hole.BlackHoleState > BlackHoleStateEnum.BlackHole)
        ? sleeping.Find().Select(static place => (Vector3?)place)
        : [];
}
