namespace Quenvell.UI;

/// <summary>
/// Labels a star site with what it still needs, or a star with its name, its stage and the time left. A sign marks stars where the player can grant a wish.
/// </summary>
public sealed class SimplifiedSolarSystemDiegeticController : SceneComponent
{
    /// <summary>Lifetime that is shown until the player has learned how stars live and die.</summary>
    private const double FirstLifeSeconds = 180;

    /// <summary>Chosen so that the price stays readable while the pilot rests beside the site and pays.</summary>
    private const float BelowSite = 2.3f * SolarSystemSitePainter.Radius;

    /// <summary>Added from far away, where the pilot looks larger than the site. In units of the canvas.</summary>
    private const float BelowPilot = 34;

    private const float BelowStar = 115;

    /// <summary>Remnants are small, and their first planet passes close below them.</summary>
    private const float BelowRemnant = 58;

    /// <summary>Greatest distance between a star and the place of its billboard.</summary>
    private const float Nearby = 1;

    [Content] private readonly Widget _starBuild = null!;
    [Content] private readonly SiteDiegetic _starNotBuild = null!;
    [Content] private readonly Widget _names = null!;
    [Content] private readonly Label _starName = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly Widget _stageRow = null!;
    [Content] private readonly Label _starLifeStage = null!;
    [Content] private readonly TimerText _time = null!;
    [Content] private readonly Widget _order = null!;

    private StructureManager _structures = null!;
    private StarSites _sites = null!;
    private StarMediator _stars = null!;
    private StarOutlook _outlook = null!;
    private TimeManager _timers = null!;
    private TutorialManager _tutorials = null!;
    private OpenBillboards _billboards = null!;
    private TownWishes _wishes = null!;
    private CameraManager _camera = null!;
    private WayToPlanet _wayToStar = null!;
    private StructureData _structure = null!;
    private (int Multiplier, int Delivered) _due;
    private (StarStateEnum State, StructureTypeEnum Remnant, bool HasTimer, bool IsHeld)? _stage;

    /// <summary>Whether the player can do something there: build a star or grant a wish.</summary>
    public bool IsImportant => _starNotBuild.Object.Active || _order.Active;

    public void Init(
        StructureManager structures, StarSites sites, StarMediator stars, StarOutlook outlook, TimeManager timers, TutorialManager tutorials,
        OpenBillboards billboards, TownWishes wishes, CameraManager camera, WayToPlanet wayToStar, StarNames names)
    {
        (_structures, _sites, _stars, _outlook, _timers, _tutorials) = (structures, sites, stars, outlook, timers, tutorials);
        (_billboards, _wishes, _camera, _wayToStar) = (billboards, wishes, camera, wayToStar);
        names.Add((Widget)Object);
    }

    public void InitDiegetic(StructureData structure)
    {
        _structure = structure;
        _due = (-1, -1);
        _stage = null;
        Object.Get<ClearOfHud>()!.Subject = structure.WorldPosition;
        SignFlight.Lead(Object, structure.WorldPosition, otherWay: TryEnter);
    }

    /// <summary>Must be called each tick.</summary>
    /// <param name="multiplier">The factor by which stars now cost more than usual.</param>
    /// <param name="showsPrice">Whether a star site has a label.</param>
    public void Refresh(int multiplier, bool showsPrice)
    {
        var star = _stars.GetDataFromSave(_structure.UID);
        // The billboard shows the name too, and planets pass below the star.
        var isNamed = star is not null && _billboards.IsAnyAbout(star.StarPosition, Nearby);
        _names.Active = !isNamed;
        _starType.Active = _stageRow.Active = !_camera.IsFarAway;
        _starNotBuild.Object.Active = !_structure.IsFinished && showsPrice;
        _starBuild.Active = star is not null && !(isNamed && star.SupernovaRemnantType != StructureTypeEnum.None);
        var pin = Object.Get<Pin>()!;
        pin.Point = _structure.WorldPosition + StructurePlace.Before(
            star is null ? BelowSite : star.SupernovaRemnantType == StructureTypeEnum.None ? BelowStar : BelowRemnant);
        pin.Aside = new Vector2(0, star is null && _camera.IsFarAway ? BelowPilot : 0);
        if (star is null) ShowSite(multiplier);
        else ShowStar(star);
    }

    /// <summary>From far away, players would hardly see where they have arrived, so the journey goes on into the solar system.</summary>
    private bool TryEnter()
    {
        if (!_camera.IsFarAway || _stars.GetDataFromSave(_structure.UID) is not { } star || !WayToSystem.IsOpen(star)) return false;
        _wayToStar.Take(star);
        return true;
    }

    private void ShowSite(int multiplier)
    {
        var due = (multiplier, CollectionUtils.Sum(_structure.Resources));
        if (due == _due) return;
        _due = due;
        _starNotBuild.Show(
            _structures.GetBlueprint(_structure.StructureType).StructureName, _sites.GetMissing(_structure, multiplier), warns: _due.Delivered > 0,
            _outlook.TellLook(_structure.StructureType, _structure.WorldPosition), tellsOwned: true);
    }

    private void ShowStar(StarData star)
    {
        _order.Active = _wishes.CanGrantAround(star.StarUID);
        var timer = star.CurrentStarState == StarStateEnum.Build ? CompletedActionTypeEnum.StarBuild : CompletedActionTypeEnum.StarMaxLife;
        var hasTimer = star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life && _timers.HasTimer(star.StarUID, timer);
        var isHeld = star.CurrentStarState == StarStateEnum.Life && !_tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial);
        var stage = (star.CurrentStarState, star.SupernovaRemnantType, hasTimer, isHeld);
        if (stage == _stage) return;
        _stage = stage;
        _starName.Text = _stars.GetStarName(star.NameIndex);
        _starType.Text = StarTexts.ShortName(star.StarType);
        var text = star.CurrentStarState == StarStateEnum.Life && !hasTimer ? "Collect" : StarTexts.Stage(star);
        _starLifeStage.Text = $"{(star.SupernovaRemnantType == StructureTypeEnum.None ? "State: " : "")}<color=green>{text}</color>";
        _time.Object.Active = hasTimer;
        if (isHeld) _time.Show(static () => FirstLifeSeconds);
        else _time.Show(star.StarUID, timer);
    }
}
