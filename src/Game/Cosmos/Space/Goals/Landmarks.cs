namespace Quenvell.Game;

/// <summary>
/// Knows by what the player finds his way to what is out of sight: the star of the system that he is in, or the next star, people, black hole and sleeping
/// region of a sector.
/// </summary>
public sealed class Landmarks(
    GalaxySectorController sector, SolarSystemController systems, StarMediator stars, BlackHoleMediator blackHoles, CivilizationMediator civilizations,
    SleepingRegions sleeping)
{
    /// <summary>What lies closer together than this, as the cosine of the angle that the player sees between them, shares one sign.</summary>
    private const float SameWay = 0.9f;

    /// <summary>The player sees whole systems, in which signs would be in the way.</summary>
    public bool AreFar => sector.IsActive;

    /// <summary>Who flies from there to one of them has the other before him.</summary>
    public static bool ShareWay(Vector3 one, Vector3 other, Vector3 from) => Vector3.Dot((one - from).Direction(), (other - from).Direction()) > SameWay;

    /// <summary>The next one of the kind, unless another one that comes first already shows that way.</summary>
    public WayGoal? Find(LandmarkEnum kind, Vector3 from)
    {
        if (systems.ShownStar is { } shown) return kind == LandmarkEnum.Star ? Of(shown) : null;
        if (!sector.IsActive || FindNearest(kind, from) is not { } found) return null;
        for (var other = LandmarkEnum.People; other < kind; other++)
        {
            if (FindNearest(other, from) is { } first && ShareWay(first.Place, found.Place, from)) return null;
        }

        return found;
    }

    /// <summary>The star, or who lives there, by the star's name.</summary>
    public WayGoal Of(StarData star, string sign = "star") => new(stars.GetStarName(star.NameIndex), sign, star.StarPosition);

    private WayGoal? FindNearest(LandmarkEnum kind, Vector3 from)
    {
        WayGoal? nearest = null;
        switch (kind)
        {
            case LandmarkEnum.People:
                foreach (var people in civilizations.GetDataFromSave())
                    if (stars.GetDataFromSave(people.ParentUID) is { } home && IsNearer(home.StarPosition)) nearest = Of(home, "people");
                break;
            case LandmarkEnum.BlackHole:
                foreach (var hole in blackHoles.GetDataFromSave())
                    if (IsNearer(hole.WorldPosition)) nearest = SpaceGoalFinder.GoalAt(hole.WorldPosition, SpaceGoalEnum.BlackHole);
                break;
            case LandmarkEnum.Region:
                if (!blackHoles.GetDataFromSave().Exists(static hole => hole.BlackHoleState > BlackHoleStateEnum.BlackHole)) break;
                foreach (var place in sleeping.Find()) if (IsNearer(place)) nearest = new WayGoal("Sleeping region", "galaxy", place);
                break;
            default:
                foreach (var star in stars.GetDataFromSave()) if (IsNearer(star.StarPosition)) nearest = Of(star);
                break;
        }

        return nearest;

        bool IsNearer(Vector3 place) => nearest is not { } other || Vector3.DistanceSquared(place, from) < Vector3.DistanceSquared(other.Place, from);
    }
}
