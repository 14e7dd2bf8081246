namespace Quenvell.UI;

/// <summary>
/// Names the star that the player is near and finishes its state for Skipits. Later it leads to the first free orbit or the production around the remnant, or
/// from dust to the next star or the black hole.
/// </summary>
public sealed class StarBillboardDiegeticController : BillboardDiegetic
{
    /// <summary>Radius that the billboard keeps free around a burning star, relative to the star. It contains most of the flares.</summary>
    private const float Flares = 0.86f;

    /// <summary>Radius of a remnant's light, relative to the remnant, and of the disc around a black hole.</summary>
    private const float Light = 1.4f, Disc = 2.4f;

    /// <summary>Radius that the billboard keeps free where only dust is left, for a player who rests there.</summary>
    private const float Void = 30;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly Label _starLifeStep = null!;
    [Content] private readonly TimerPanel _timer = null!;
    [Content] private readonly StarGifts _gifts = null!;
    [Content] private readonly Widget _lifeStarState = null!;
    [Content] private readonly GrowthWay _dustState = null!;
    [Content] private readonly Widget _productionStarState = null!;
    [Content] private readonly Label _productionName = null!;
    [Content] private readonly Button _productionButton = null!;
    [Content] private readonly Widget _productionNote = null!;
    [Content] private readonly Button _designButton = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly PlayerFollowPlanetSystem _follow = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly PlanetVisit _visit = null!;
    [Service] private readonly Stage _stage = null!;

    private bool _isAtFreeOrbit;

    /// <summary>A star that still grows counts with its final size, so that the billboard doesn't move.</summary>
    protected override float Radius => _stars.GetDataFromSave(UID) is not { } star ? 0
        : IsBurning(star) ? Flares * _stars.GetStarConfigurations()[star.StarType].Radius
        : _stars.GetSupernovaRemnantConfigurations().GetValueOrDefault(star.SupernovaRemnantType) is { } remnant
            ? (star.SupernovaRemnantType == StructureTypeEnum.BlackHole ? Disc : Light) * remnant.Radius
        : Void;

    protected override void Created()
    {
        base.Created();
        _productionButton.Clicked += () => SignalBus.Fire(new SolarSystemProductionWindowSignal { UID = UID });
        _designButton.Clicked += Design;
        SignalBus.Subscribe<StarBillboardDiegeticActivateSignal>(OnActivate, Object.Lifetime);
        SignalBus.Subscribe<StarExplosionSignal>(Hide, Object.Lifetime);
        SignalBus.Subscribe<GameEntityProximityDetectionSignal>(OnFreeOrbit, Object.Lifetime);
    }

    protected override void Enabled()
    {
        SignalBus.Subscribe<UpdateStarDiegeticSignal>(OnStar, WhileEnabled);
        SignalBus.Subscribe<CreatePlanetSignal>(Fill, WhileEnabled);
        Fill();
    }

    /// <summary>Hides the billboard while the player is at a planet or a free orbit, even if the star is near.</summary>
    protected override void Updated()
    {
        var isGone = MakesWay() || _isAtFreeOrbit || _follow.PlanetUID.Length > 0 || IsStarOutOfSight();
        Widget.Alpha = isGone ? 0 : HidesPlayer || HidesGoal() ? Faint : 1;
    }

    /// <summary>Returns null for an exploded star, since its core has a billboard of its own.</summary>
    protected override Vector3? FindPlace(string uid) =>
        _stars.GetDataFromSave(uid) is { CurrentStarState: not (StarStateEnum.None or StarStateEnum.Explosion or StarStateEnum.StarCore) } star
            ? star.StarPosition
            : null;

    private static bool IsBurning(StarData star) => star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life;

    private bool IsStarOutOfSight() => _stars.GetDataFromSave(UID) is { } star && IsOutOfSight(star.StarPosition);

    /// <summary>Whether the billboard covers the planet to which the signpost leads.</summary>
    private bool HidesGoal() =>
        _way.Goal is { Leave: null } goal && _stage.Main is { } camera && _stars.GetDataFromSave(UID)?.StarPosition != goal.Place
        && Widget.ScreenBox.Contains(camera.View.ToScreen(goal.Place));

    private void Fill()
    {
        if (_stars.GetDataFromSave(UID) is not { } star) return;
        _title.Text = _stars.GetStarName(star.NameIndex);
        _starType.Text = StarTexts.ShortName(star.StarType);
        _starType.Active = IsBurning(star);
        _starLifeStep.Text = StarTexts.Stage(star);
        var isForming = star.CurrentStarState == StarStateEnum.Build;
        _timer.Show(UID, isForming ? CompletedActionTypeEnum.StarBuild : CompletedActionTypeEnum.StarMaxLife);
        _timer.EndText = isForming ? "Finish now" : "Let it burn out";
        _gifts.Show(star);
        _productionStarState.Active = !IsBurning(star) && star.SupernovaRemnantType is not (StructureTypeEnum.None or StructureTypeEnum.BlackHole);
        _lifeStarState.Active = !_productionStarState.Active;
        var blackHole = _blackHoles.GetDataFromSave(star.BlackHoleUID ?? "");
        _dustState.Object.Active = !IsBurning(star) && blackHole is not null;
        _dustState.Show(blackHole);
        _productionName.Text = StarTexts.Stage(star);
        _productionButton.Interactable = _planets.HasPlanets(UID);
        _designButton.Active = !_productionButton.Interactable && FindFreeOrbit() is not null;
        _productionButton.Active = !_designButton.Active;
        _productionNote.Active = !_productionButton.Interactable && !_designButton.Active;
    }

    private PlanetData? FindFreeOrbit() => _planets.GetDataFromSave().Find(planet => planet.IsSlot && planet.ParentUID == UID);

    private void Design()
    {
        if (FindFreeOrbit() is { } orbit) _visit.Begin(orbit);
    }

    private void OnFreeOrbit(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType == GameEntityTypeEnum.PlanetSlot)
            _isAtFreeOrbit = signal.HasEntered;
    }

    private void OnStar(UpdateStarDiegeticSignal signal)
    {
        if (signal.GUID != UID) return;
        if (FindPlace(UID) is null) Hide();
        else Fill();
    }

    private void OnActivate(StarBillboardDiegeticActivateSignal signal)
    {
        if (signal.State) Show(signal.UID);
        else Hide();
    }
}
