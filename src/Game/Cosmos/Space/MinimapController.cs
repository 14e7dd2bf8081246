namespace Quenvell.UI;

/// <summary>
/// Shows in space where the player is and where the signpost leads: among the regions of the sector, or among the planets of a system. It turns with the
/// camera, and a system fits into it with its outermost orbit.
/// </summary>
public sealed class MinimapController : SceneComponent
{
    private const double SecondsBetweenUpdates = 0.1;

    /// <summary>Of a sector, from its middle.</summary>
    private const float SectorReach = 11_000;

    /// <summary>Of a system without planets.</summary>
    private const float SystemReach = 700;

    /// <summary>How much of the map the outermost orbit takes.</summary>
    private const float Filling = 0.85f;

    /// <summary>What lies farther away is shown at the edge.</summary>
    private const float Edge = 0.93f;

    /// <summary>Names stand below, unless the map ends there.</summary>
    private const float HalfName = 8;

    private static readonly MinimapDot Player = new(default, new NamedSprite("dot"), 15, Palette.Red);

    [Content] private readonly Widget _minimapRect = null!;
    [Content] private readonly ItemList _dots = null!;
    [Content] private readonly Widget _goal = null!;
    [Content] private readonly Label _goalName = null!;

    private readonly List<MinimapDot> _shown = [];
    private SpaceMediator _space = null!;
    private StarburstRegionMediator _regions = null!;
    private StarMediator _stars = null!;
    private PlanetMediator _planets = null!;
    private GuidedWay _way = null!;
    private GameSettingsManager _settings = null!;
    private GameECSViewsManager _layers = null!;
    private World _world = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;
    private SignalBus _signalBus = null!;
    private double _next;

    public void Init(
        SpaceMediator space, StarburstRegionMediator regions, StarMediator stars, PlanetMediator planets, GuidedWay way, GameSettingsManager settings,
        GameECSViewsManager layers, World world, Stage stage, GameTime time, SignalBus signalBus)
    {
        (_space, _regions, _stars, _planets, _way, _settings) = (space, regions, stars, planets, way, settings);
        (_layers, _world, _stage, _time, _signalBus) = (layers, world, stage, time, signalBus);
    }

    /// <summary>Where something lies on the map, in parts of its half width: up is where the camera looks.</summary>
    public static Vector2 WorldToMinimap(Vector3 offset, Vector3 forward, float reach)
    {
        var ahead = (forward with { Y = 0 }).Direction();
        return new Vector2(Vector3.Dot(offset, new Vector3(ahead.Z, 0, -ahead.X)), Vector3.Dot(offset, ahead)) / reach;
    }

    protected override void Created()
    {
        _signalBus.Subscribe<ChangeLayerSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<ApplySettingsChangesSignal>(Show, Object.Lifetime);
        Show();
    }

    protected override void Updated()
    {
        if (_time.Elapsed < _next || _stage.Main is not { } camera) return;
        _next = _time.Elapsed + SecondsBetweenUpdates;
        _shown.Clear();
        var star = _space.GetCurrentSolarSystem() is { } system ? _stars.GetDataFromSave(system) : null;
        var middle = star?.StarPosition ?? Vector3.Zero;
        var reach = star is null ? SectorReach : AddSystem(star) / Filling;
        if (star is null) AddRegions();
        ShowGoal();
        if (_world.FindPlayerPlace() is { } player) _shown.Add(Player with { Place = player });
        var half = _minimapRect.Box.Size / 2;
        _dots.Show<Widget, MinimapDot>(_shown, (row, dot) =>
        {
            var place = Vector2.Clamp(WorldToMinimap(dot.Place - middle, camera.View.Forward, reach), new Vector2(-Edge), new Vector2(Edge)) * half;
            var (image, name) = (row.Find<Image>("Sign"), row.Find<Label>("Name"));
            (image.Sprite, image.Size, image.Tint, row.Offset) = (dot.Sprite, new Vector2(dot.Size), dot.Colour, place with { Y = -place.Y });
            var fall = dot.Size / 2 + 7;
            (name.Text, name.Offset) = (dot.Name, new Vector2(0, fall - place.Y < half.Y - HalfName ? fall : -fall));
        });
    }

    private void Show() => Object.Active = _layers.CurrentLayerType == LayerTypeEnum.Space && _settings.IsMinimapShow;

    private void ShowGoal()
    {
        _goal.Active = _way.Goal is not null;
        if (_way.Goal is not { } goal) return;
        _goalName.Text = goal.Text;
        if (goal.IsShown) _shown.Add(new MinimapDot(goal.Place, new NamedSprite("target"), 24, Palette.Gold));
    }

    /// <summary>Where the player has begun something stands out from places that are still free.</summary>
    private void AddRegions()
    {
        foreach (var region in _regions.GetDataFromSave())
        {
            _shown.Add(region.WorldPosition == Vector3.Zero
                ? new MinimapDot(region.WorldPosition, new NamedSprite("galaxy"), 34, Palette.Gold, "home")
                : region.StarburstRegionState == StarburstRegionStateEnum.Center
                    ? new MinimapDot(region.WorldPosition, new NamedSprite("ring"), 14, Palette.Muted, "free")
                    : new MinimapDot(region.WorldPosition, new NamedSprite("galaxy"), 26, Palette.Pink, "yours"));
        }
    }

    /// <summary>Says how far the outermost planet is away.</summary>
    private float AddSystem(StarData star)
    {
        _shown.Add(new MinimapDot(star.StarPosition, new NamedSprite("star"), 30, Palette.Gold));
        var reach = SystemReach;
        foreach (var planet in _planets.GetDataFromSave())
        {
            if (planet.ParentUID != star.StarUID || _planets.GetCurrentPlanetPosition(planet.UID) is not { } place) continue;
            _shown.Add(planet.StructureType == StructureTypeEnum.PlanetSlot
                ? new MinimapDot(place, new NamedSprite("planet"), 18, Palette.Muted, "free")
                : new MinimapDot(place, new NamedSprite("planet"), 24, Palette.Cyan, $"{PlanetUtils.GetPlanetSymbolByOrbit(planet.Orbit)}"));
            reach = Math.Max(reach, Vector3.Distance(place, star.StarPosition));
        }

        return reach;
    }

    private readonly record struct MinimapDot(Vector3 Place, Sprite Sprite, float Size, Colour Colour, string Name = "");
}
