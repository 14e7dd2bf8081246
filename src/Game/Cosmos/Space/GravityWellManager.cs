namespace Quenvell.Game;

/// <summary>
/// Tells the ground of a layer and the sheet of space where they hang down: under the singularity and the gravitons, or under
/// the star of the system that is shown and its planets.
/// </summary>
public sealed class GravityWellManager(
    GameECSViewsManager views, GravitonManager gravitons, SolarSystemController systems, StarMediator stars, PlanetMediator planets, Stage stage) : ITickable
{
    private const int Most = 32;

    /// <summary>Farther from the player the ground of a layer is level; over the last stretch it sinks little by little.</summary>
    private const float MostFromPlayer = 200, LastStretch = 40;

    private const float CoreReach = 75;
    private const float CoreDepth = 37.5f;
    private const float DepthOfStar = 2.5f;

    /// <summary>Nothing is left of a well that many reaches away.</summary>
    private const float Fading = 4;

    private readonly Vector4[] _wells = new Vector4[Most + 1];
    private readonly float[] _distances = new float[Most + 1];
    private int _count;
    private CameraView _view;
    private Vector3 _middle;

    public void Tick()
    {
        _count = 0;
        if (stage.Main is { } camera)
        {
            _view = camera.View;
            _middle = new Ray(_view.Position, _view.Forward).AtHeight(0) ?? _view.Position;
            AddLayer(views.CurrentLayerType);
            AddSystem();
        }

        Array.Clear(_wells, _count, _wells.Length - _count);
        stage.Values.Set("_GravityWellPoints", _wells.AsSpan(0, Most));
        stage.Values.Set("_GravityWellPointsCount", _count);
    }

    private void AddLayer(LayerTypeEnum layer)
    {
        if (layer == LayerTypeEnum.QGP) AddNearPlayer(Vector3.Zero, 35, 30);
        else if (layer == LayerTypeEnum.Atom) AddNearPlayer(Vector3.Zero, 26.6942f, 250);
        var all = gravitons.GravitonDataList;
        for (var i = 0; i < all.Count; i++) if (all[i].ActiveLayer == layer) AddNearPlayer(all[i].WorldPosition, 15, 10);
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
            Add(star.StarPosition, CoreReach, CoreDepth);
            return;
        }

        var reach = stars.GetSupernovaRemnantConfigurations().GetValueOrDefault(star.SupernovaRemnantType)?.VisualWellRadius
            ?? stars.GetStarConfigurations().GetValueOrDefault(star.StarType)?.Radius
            ?? 0;
        Add(star.StarPosition, reach, DepthOfStar * reach);
    }

    private void AddPlanet(PlanetData planet)
    {
        if (planet.StructureType == StructureTypeEnum.PlanetSlot || planet.CurrentPlanetState == PlanetStateEnum.Configuration) return;
        if (planets.GetCurrentPlanetPosition(planet.UID) is not { } place) return;
        if (planets.GetPlanetSettings().GetValueOrDefault(planet.StructureType)?.PlanetElementData.ElementAtOrDefault(planet.Category) is { } kind)
            Add(place, 2 * kind.Radius, kind.Radius);
    }

    private void AddNearPlayer(Vector3 place, float reach, float depth)
    {
        var left = MostFromPlayer - Vector3.Distance(place, stage.Values.Get("_PlayerProjectedWorldPosition").AsVector3());
        if (left >= 0) Add(place, reach, depth * Math.Min(1, left / LastStretch));
    }

    /// <summary>Of too many, the one farthest from where the camera looks is left out.</summary>
    private void Add(Vector3 place, float reach, float depth)
    {
        var ground = place with { Y = 0 };
        if (!_view.Sees(ground, reach * Fading)) return;
        (_wells[_count], _distances[_count]) = (new Vector4(place.X, place.Z, reach, depth), Vector3.Distance(ground, _middle));
        if (++_count <= Most) return;
        Array.Sort(_distances, _wells);
        _count = Most;
    }
}
