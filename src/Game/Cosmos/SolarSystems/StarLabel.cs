namespace Quenvell.UI;

/// <summary>
/// Shows the name of a star, its stage and the time left. While a planet is built there, shows the time until it is done. A sign marks a star with a town, and
/// is golden while the player can grant a wish there. Another one marks a core that waits for the player.
/// </summary>
public sealed class StarLabel : SceneComponent
{
    /// <summary>Lifetime that is shown until the player has learned how stars live and die.</summary>
    private const double FirstLifeSeconds = 180;

    [Content] private readonly Label _starName = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly Widget _stageRow = null!;
    [Content] private readonly Label _starLifeStage = null!;
    [Content] private readonly TimerText _time = null!;
    [Content] private readonly Image _towns = null!;
    [Content] private readonly Image _core = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly WishSigns _wishes = null!;

    private (StarStateEnum State, StructureTypeEnum Remnant, int Planets, PlanetData? Next, bool HasTimer, bool IsHeld)? _stage;

    /// <summary>Whether the player can grant a wish there.</summary>
    public bool HasWish { get; private set; }

    /// <summary>Whether the core of the star waits for the player.</summary>
    public bool HasCore => _core.Active;

    /// <summary>Whether only the name is shown.</summary>
    public bool IsBrief { set => _starType.Active = _stageRow.Active = !value; }

    /// <summary>Must be called before another star is shown.</summary>
    public void Forget() => _stage = null;

    public void Show(StarData star)
    {
        HasWish = _wishes.IsAt(star.StarUID);
        _towns.Active = _wishes.HasTown(star.StarUID);
        _core.Active = star.CurrentStarState == StarStateEnum.StarCore;
        _towns.Tint = HasWish ? Palette.Gold : Palette.Muted;
        var timer = star.CurrentStarState == StarStateEnum.Build ? CompletedActionTypeEnum.StarBuild : CompletedActionTypeEnum.StarMaxLife;
        var hasTimer = star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life && _timers.HasTimer(star.StarUID, timer);
        var isHeld = star.CurrentStarState == StarStateEnum.Life && !_tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial);
        var (planets, next) = FindPlanets(star);
        var stage = (star.CurrentStarState, star.SupernovaRemnantType, planets, next, hasTimer, isHeld);
        if (stage == _stage) return;
        _stage = stage;
        _starName.Text = _stars.GetStarName(star.NameIndex);
        _starType.Text = StarTexts.ShortName(star.StarType);
        var text = star.CurrentStarState == StarStateEnum.Life && !hasTimer ? "Collect" : StarTexts.Stage(star);
        var kind = star.SupernovaRemnantType == StructureTypeEnum.None ? "State: " : "";
        var around = next is not null ? " · New planet in" : planets > 1 ? $" · {planets} planets" : "";
        _starLifeStage.Text = $"{kind}<color=green>{text}</color>{around}";
        _time.Object.Active = hasTimer || next is not null;
        if (isHeld) _time.Show(static () => FirstLifeSeconds);
        else if (next is not null) _time.Show(next.UID, CompletedActionTypeEnum.PlanetBuild);
        else _time.Show(star.StarUID, timer);
    }

    /// <summary>Returns the number of planets around the star, and the first one that is being built.</summary>
    private (int Count, PlanetData? Next) FindPlanets(StarData star)
    {
        var (count, next) = (0, (PlanetData?)null);
        foreach (var planet in _planets.GetDataFromSave())
        {
            if (planet.IsSlot || planet.ParentUID != star.StarUID) continue;
            count++;
            if (planet.CurrentPlanetState == PlanetStateEnum.Build) next ??= planet;
        }

        return (count, next);
    }
}
