namespace Quenvell.Game;

/// <summary>
/// Shows a flash and a wave of light when the player sees a great moment: a star that begins, ignites or explodes, a new remnant, planet or people, or a black
/// hole that forms or grows. The camera moves to where the player sees it well.
/// </summary>
public sealed class GreatMoments : DrawnComponent
{
    private const float Seconds = 3.8f;

    /// <summary>How much faster the wave on the plane is than the rest.</summary>
    private const float WavePace = 1.5f;

    /// <summary>Radius of the wave around a star in its system, around a planet, and around a star and a black hole in the view of a sector.</summary>
    private const float AroundStar = 420;

    private const float AroundPlanet = 170;
    private const float AroundFarStar = 520;
    private const float AroundBlackHole = 1500;

    /// <summary>Seconds in which a black hole grows before its wave begins.</summary>
    private const float SecondsToGrow = 3;

    /// <summary>Seconds until the matter of a new star begins to shine.</summary>
    private const float SecondsToIgnite = 1.2f;

    private static readonly Vector3 Gold = Light.FromColour(Palette.Gold);
    private static readonly Vector3 Cyan = Light.FromColour(Palette.Cyan);
    private static readonly Vector3 Violet = new(0.34f, 0.20f, 0.85f);
    private static readonly Vector3 Fire = new(1.3f, 0.62f, 0.34f);

    private readonly List<Moment> _moments = [];
    private SpaceMediator _space = null!;
    private StarMediator _stars = null!;
    private BlackHoleMediator _blackHoles = null!;
    private PlanetMediator _planets = null!;
    private SupernovaRemnants _remnants = null!;
    private StarPainter _starPainter = null!;
    private WavePainter _waves = null!;
    private MomentView _view = null!;
    private Material _burst = null!;
    private Stage _stage = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;

    private bool IsInSystem => _space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem;

    private bool IsInSector => _space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.GalaxySector;

    public void Init(
        SpaceMediator space, StarMediator stars, BlackHoleMediator blackHoles, PlanetMediator planets, SupernovaRemnants remnants, StarPainter starPainter,
        RenderAssets assets, WavePainter waves, MomentView view, Stage stage, SignalBus signalBus, GameTime time)
    {
        (_space, _stars, _blackHoles, _planets, _remnants, _starPainter, _stage) = (space, stars, blackHoles, planets, remnants, starPainter, stage);
        (_waves, _view, _signalBus, _time) = (waves, view, signalBus, time);
        _burst = assets.Material("Space/Burst");
    }

    public override void Draw(Frame frame)
    {
        foreach (var moment in _moments)
        {
            var part = (float)(_time.Elapsed - moment.Begin) / Seconds;
            if (part is <= 0 or >= 1 || moment.FindPlace() is not { } place) continue;
            var look = new Vector4(part, SeededRandom.PartOf((int)moment.Begin), 0, 0);
            frame.Add(_burst, Instance.Sprite(place, moment.Radius, moment.Colour, 1.2f, 0, look));
            _waves.Draw(frame, place, moment.Radius, moment.Colour, 0.8f, part * WavePace);
        }
    }

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimer, Object.Lifetime);
        _signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, Object.Lifetime);
        _signalBus.Subscribe<PlanetStateModifySignal>(OnPlanet, Object.Lifetime);
        _signalBus.Subscribe<CreateCivilizationSignal>(signal => AddPlanet(signal.UID, Gold, after: 0), Object.Lifetime); // The camera is already close.
        _signalBus.Subscribe<BlackHoleCreationSignal>(OnBlackHole, Object.Lifetime);
        _signalBus.Subscribe<UpgradeBlackHoleStateAfterUpgrade>(signal => AddBlackHole(signal.UID, AroundBlackHole, SecondsToGrow), Object.Lifetime);
        _signalBus.Subscribe<SpaceActivateLayerSignal>(OnView, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(_moments.Clear, Object.Lifetime);
    }

    protected override void Updated()
    {
        for (var i = _moments.Count - 1; i >= 0; i--)
        {
            var moment = _moments[i];
            if (!moment.IsHeard && _time.Elapsed >= moment.Begin)
            {
                _moments[i] = moment with { IsHeard = true };
                _signalBus.PlaySound(moment.Sound);
            }
            else if (_time.Elapsed > moment.Begin + Seconds)
            {
                _moments.RemoveAt(i);
            }
        }
    }

    /// <summary>The moments continue if the current view is only shown again.</summary>
    private void OnView(SpaceActivateLayerSignal signal)
    {
        if (signal.SpaceViewToShow != _space.GetCurrentSpaceViewType()) _moments.Clear();
    }

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (_stars.GetDataFromSave(signal.GUID) is not { } star || !IsSeen(star.StarPosition)) return;
        switch (signal.Id, star.CurrentStarState)
        {
            case (CompletedActionTypeEnum.StarBuild, StarStateEnum.Life):
                var light = _starPainter.CoronaOf(star.StarType, star.StarPosition);
                Add(() => star.StarPosition, IsInSector ? AroundFarStar : AroundStar, light, AudioClipTypeEnum.BuildSphere);
                break;
            case (CompletedActionTypeEnum.StarExplosion, StarStateEnum.Explosion) when IsInSector:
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
        Add(() => star.StarPosition, IsInSector ? AroundFarStar : AroundStar, light, AudioClipTypeEnum.BuildSphere, after, isSmall);
    }

    private void OnBlackHole(BlackHoleCreationSignal signal)
    {
        if (IsInSystem) AddBlackHole(signal.UID, AroundStar, RemnantBirth.SecondsToIgnite(StructureTypeEnum.BlackHole));
        else AddBlackHole(signal.UID, AroundBlackHole, 0);
    }

    private void OnPlanet(PlanetStateModifySignal signal) =>
        AddPlanet(signal.UID, Cyan, _view.Open(() => _planets.GetCurrentPlanetPosition(signal.UID), after: 0, isSmall: true));

    private void AddPlanet(string uid, Vector3 colour, float after)
    {
        if (_planets.GetCurrentPlanetPosition(uid) is not null)
            _moments.Add(new Moment(() => _planets.GetCurrentPlanetPosition(uid), AroundPlanet, colour, AudioClipTypeEnum.BuildSphere, _time.Elapsed + after));
    }

    private void AddBlackHole(string uid, float radius, float after)
    {
        if (_blackHoles.GetDataFromSave(uid) is { } hole && IsSeen(hole.WorldPosition))
            Add(() => hole.WorldPosition, radius, Violet, AudioClipTypeEnum.ExplosionSound, after);
    }

    private bool IsSeen(Vector3 place) => (IsInSector || IsInSystem) && _stage.Main?.View.Sees(place, AroundStar) is true;

    private void Add(Func<Vector3?> findPlace, float radius, Vector3 colour, AudioClipTypeEnum sound, float after = 0, bool isSmall = false)
    {
        var arrival = _view.Open(findPlace, after, isSmall);
        _moments.Add(new Moment(findPlace, radius, colour, sound, _time.Elapsed + Math.Max(after, arrival)));
    }

    private readonly record struct Moment(Func<Vector3?> FindPlace, float Radius, Vector3 Colour, AudioClipTypeEnum Sound, double Begin, bool IsHeard = false);
}
