namespace Quenvell.Game;

/// <summary>
/// Finds the gravity wells of a layer, at its singularity and gravitons, or those of a solar system, at its star and planets. They bend the ground of a layer
/// and the sheet of space.
/// </summary>
public sealed class GravityWellManager(
    GameECSViewsManager views, GravitonManager gravitons, SolarSystemController systems, StarMediator stars, PlanetMediator planets, Stage stage,
    GameTime time, SignalBus signalBus, Lifetime lifetime) : IInitializable, ITickable
{
    /// <summary>Wells farther from the player are left out. Over the last stretch before that distance they get shallower.</summary>
    private const float MostFromPlayer = 200, LastStretch = 40;

    /// <summary>Seconds until the well under a new graviton has its full depth.</summary>
    private const float SecondsToSink = 3.5f;

    private const float CoreReach = 75;
    private const float CoreDepth = 37.5f;
    private const float DepthOfStar = 2.5f;

    /// <summary>The wells at the singularity in the plasma and among the atoms, and the one of a graviton.</summary>
    private static readonly (float Reach, float Depth) InPlasma = (35, 30), AmongAtoms = (26.6942f, 250), OfGraviton = (15, 10);

    private readonly List<(GravitonData Graviton, double At)> _sinking = [];
    private GravityWells _shown = new(), _next = new();
    private Camera? _ownCamera;

    public void Initialize()
    {
        signalBus.Subscribe<InitializeMainCameraSignal>(OnOwnCamera, lifetime);
        signalBus.Subscribe<CreateGravitonSignal>(OnGravitonBuilt, lifetime);
    }

    /// <summary>The game's own camera is kept up to date while another one shows the title or a scene, since the game's camera may be shown next.</summary>
    public void Tick()
    {
        if ((stage.Main is { IsAlone: false } shown ? shown : _ownCamera) is not { } camera) return;
        var isLayer = !views.IsInSpace;
        _next.Begin(camera.View);
        if (isLayer) AddLayer(views.CurrentLayerType);
        AddSystem();
        _next.End(LastStretch);
        (_shown, _next) = (_next, _shown);
        camera.Sinking = isLayer ? _shown.Sinking : null;
        if (_ownCamera is { } own) own.Sinking = camera.Sinking;
        stage.Values.Set("_GravityWellPoints", _shown.Points);
        stage.Values.Set("_GravityWellPointsCount", _shown.Count);
    }

    /// <summary>This camera may be shown before the next tick.</summary>
    private void OnOwnCamera(InitializeMainCameraSignal signal)
    {
        _ownCamera = signal.MainCamera;
        _ownCamera.Sinking = stage.Main?.Sinking;
    }

    private void OnGravitonBuilt()
    {
        _sinking.RemoveAll(built => time.Elapsed - built.At >= SecondsToSink);
        _sinking.Add((gravitons.GravitonDataList[^1], time.Elapsed));
    }

    private void AddLayer(LayerTypeEnum layer)
    {
        if (layer == LayerTypeEnum.QGP) AddNearPlayer(Vector3.Zero, InPlasma);
        else if (layer == LayerTypeEnum.Atom) AddNearPlayer(Vector3.Zero, AmongAtoms);
        var all = gravitons.GravitonDataList;
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i].ActiveLayer == layer) AddNearPlayer(all[i].WorldPosition, OfGraviton, SunkPart(all[i]));
        }
    }

    private float SunkPart(GravitonData graviton)
    {
        foreach (var (built, at) in _sinking)
        {
            if (built == graviton) return Ease.CubicInOut.At(Math.Min(1, (float)(time.Elapsed - at) / SecondsToSink));
        }

        return 1;
    }

    private void AddSystem()
    {
        if (systems.CurrentSolarSystem is not { } system || stars.GetDataFromSave(system) is not { } star) return;
        if (StarUtils.IsStarAlive(star)) AddStar(star);
        foreach (var planet in planets.GetDataFromSave()) if (planet.ParentUID == system) AddPlanet(planet);
    }

    private void AddStar(StarData star)
    {
        if (star.CurrentStarState == StarStateEnum.StarCore)
        {
            _next.Add(star.StarPosition, CoreReach, CoreDepth);
            return;
        }

        var reach = stars.GetSupernovaRemnantConfigurations().GetValueOrDefault(star.SupernovaRemnantType)?.VisualWellRadius
            ?? stars.GetStarConfigurations().GetValueOrDefault(star.StarType)?.Radius
            ?? 0;
        _next.Add(star.StarPosition, reach, DepthOfStar * reach);
    }

    private void AddPlanet(PlanetData planet)
    {
        if (planets.GetCategory(planet) is { Radius: var radius } && planets.GetCurrentPlanetPosition(planet.UID) is { } place)
            _next.Add(place, 2 * radius, radius);
    }

    /// <param name="sunk">How deep the well already is, from 0 to 1.</param>
    private void AddNearPlayer(Vector3 place, (float Reach, float Depth) well, float sunk = 1)
    {
        var left = MostFromPlayer - Vector3.Distance(place, stage.Values.Get("_PlayerProjectedWorldPosition").AsVector3());
        if (left >= 0) _next.Add(place, well.Reach, well.Depth * sunk * Math.Min(1, left / LastStretch));
    }
}
