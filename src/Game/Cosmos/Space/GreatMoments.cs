namespace Quenvell.Game;

/// <summary>
/// Lets light flash when the player sees a great moment: a star that begins, ignites or explodes, a new remnant, planet or people, or a black hole that forms
/// or grows. The camera moves to where the player sees it well.
/// </summary>
public sealed class GreatMoments : SceneComponent
{
    /// <summary>Radius of the light around a star in its system, around a planet, and around a star and a black hole in the view of a sector.</summary>
    private const float AroundStar = 420, AroundPlanet = 170, AroundFarStar = 520, AroundBlackHole = 1500;

    /// <summary>Seconds in which a black hole grows before its light begins.</summary>
    private const float SecondsToGrow = 3;

    /// <summary>Seconds until the matter of a new star begins to shine.</summary>
    private const float SecondsToIgnite = 1.2f;

    private static readonly Vector3 Gold = Light.FromColour(Palette.Gold);
    private static readonly Vector3 Cyan = Light.FromColour(Palette.Cyan);
    private static readonly Vector3 Violet = new(0.34f, 0.20f, 0.85f);
    private static readonly Vector3 Fire = new(1.3f, 0.62f, 0.34f);

    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly SupernovaRemnants _remnants = null!;
    [Service] private readonly StarPainter _starPainter = null!;
    [Service] private readonly MomentView _view = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private MomentFlashes _flashes = null!;

    protected override void Created()
    {
        _flashes = Object.Get<MomentFlashes>()!;
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimer, Object.Lifetime);
        _signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, Object.Lifetime);
        _signalBus.Subscribe<PlanetStateModifySignal>(OnPlanet, Object.Lifetime);
        _signalBus.Subscribe<CreateCivilizationSignal>(signal => AddPlanet(signal.UID, Gold, after: 0), Object.Lifetime); // The camera is already close.
        _signalBus.Subscribe<BlackHoleCreationSignal>(OnBlackHole, Object.Lifetime);
        _signalBus.Subscribe<UpgradeBlackHoleStateAfterUpgrade>(signal => AddBlackHole(signal.UID, AroundBlackHole, SecondsToGrow), Object.Lifetime);
        _signalBus.Subscribe<SpaceActivateLayerSignal>(OnView, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(_flashes.Clear, Object.Lifetime);
    }

    /// <summary>The flashes continue if the current view is only shown again.</summary>
    private void OnView(SpaceActivateLayerSignal signal)
    {
        if (signal.SpaceViewToShow != _space.GetCurrentSpaceViewType()) _flashes.Clear();
    }

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (_stars.GetDataFromSave(signal.GUID) is not { } star || !IsSeen(star.StarPosition)) return;
        switch (signal.Id, star.CurrentStarState)
        {
            case (CompletedActionTypeEnum.StarBuild, StarStateEnum.Life):
                var light = _starPainter.CoronaOf(star.StarType, star.StarPosition);
                Add(() => star.StarPosition, _space.IsOverSector ? AroundFarStar : AroundStar, light, AudioClipTypeEnum.BuildSphere);
                break;
            case (CompletedActionTypeEnum.StarExplosion, StarStateEnum.Explosion) when _space.IsOverSector:
                Add(() => star.StarPosition, AroundFarStar, Fire, AudioClipTypeEnum.ExplosionSound, StarExplosionPainter.Burst);
                break;
            case (CompletedActionTypeEnum.StarExplosion, StarStateEnum.Explosion): // In its system the star has an explosion of its own.
                _view.Open(() => star.StarPosition, StarExplosionPainter.Burst, best: MomentView.Wide);
                break;
        }
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (_stars.GetDataFromSave(signal.GUID) is not { } star || !IsSeen(star.StarPosition)) return;
        (StructureTypeEnum Shining, float After)? born = signal.StarState switch
        {
            StarStateEnum.Build => (star.StarType, SecondsToIgnite),
            StarStateEnum.SupernovaRemnant when _remnants.LeavesRoomForPlanets(star) =>
                (star.SupernovaRemnantType, RemnantBirth.SecondsToIgnite(star.SupernovaRemnantType)),
            _ => null, // Black holes have a moment of their own.
        };
        if (born is not var (shining, after)) return;
        var light = _starPainter.CoronaOf(shining, star.StarPosition);
        var isSmall = signal.StarState == StarStateEnum.Build;
        Add(() => star.StarPosition, _space.IsOverSector ? AroundFarStar : AroundStar, light, AudioClipTypeEnum.BuildSphere, after, isSmall);
    }

    private void OnBlackHole(BlackHoleCreationSignal signal)
    {
        if (_space.IsInSystem) AddBlackHole(signal.UID, AroundStar, RemnantBirth.SecondsToIgnite(StructureTypeEnum.BlackHole));
        else AddBlackHole(signal.UID, AroundBlackHole, 0);
    }

    private void OnPlanet(PlanetStateModifySignal signal) =>
        AddPlanet(signal.UID, Cyan, _view.Open(() => _planets.GetCurrentPlanetPosition(signal.UID), after: 0, isSmall: true));

    private void AddPlanet(string uid, Vector3 colour, float after)
    {
        if (_planets.GetCurrentPlanetPosition(uid) is not null)
            _flashes.Add(() => _planets.GetCurrentPlanetPosition(uid), AroundPlanet, colour, AudioClipTypeEnum.BuildSphere, after);
    }

    private void AddBlackHole(string uid, float radius, float after)
    {
        if (_blackHoles.GetDataFromSave(uid) is { } hole && IsSeen(hole.WorldPosition))
            Add(() => hole.WorldPosition, radius, Violet, AudioClipTypeEnum.ExplosionSound, after);
    }

    private bool IsSeen(Vector3 place) => (_space.IsOverSector || _space.IsInSystem) && _stage.Main?.View.Sees(place, AroundStar) is true;

    private void Add(Func<Vector3?> findPlace, float radius, Vector3 colour, AudioClipTypeEnum sound, float after = 0, bool isSmall = false)
    {
        var arrival = _view.Open(findPlace, after, isSmall);
        _flashes.Add(findPlace, radius, colour, sound, Math.Max(after, arrival));
    }
}
