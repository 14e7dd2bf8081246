/*
 * Keeps a list of dots, rebuilds it about ten times per second of game time, and places each dot
 * relative to a middle and a half width. With a current solar system whose star is in the save,
 * the middle is that star and the dots are its planets; otherwise the middle is the world origin
 * and the dots are regions. Signals don't draw anything: they only switch the object on or off, or
 * change the reach that the next rebuild uses.
 */
namespace Quenvell.UI;

/// <summary>Shows a map of space with the player, among the regions of the sector or the planets of a solar system. The map turns with the camera.</summary>
public sealed class MinimapController : SceneComponent
{
    private const double SecondsBetweenUpdates = 0.1;

    /// <summary>Half the width of the map in the world: of a sector, and of a solar system before and after a planet was created there.</summary>
    private const float SectorReach = 10_000, SystemReach = SectorReach / 25, WiderReach = SectorReach / 20;

    private static readonly MinimapDot Player = new(default, new NamedSprite("dot"), 15, Palette.Red);

    [Content] private readonly Widget _minimapRect = null!;
    [Content] private readonly ItemList _dots = null!;

    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly StarburstRegionMediator _regions = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly GameSettingsManager _settings = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly World _world = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly List<MinimapDot> _shown = [];
    private float _systemReach = SystemReach;
    private double _next;

    /// <summary>Returns a position on the map, relative to its half width. The camera looks upwards.</summary>
    public static Vector2 WorldToMinimap(Vector3 offset, Vector3 forward, float reach)
    {
        // Swapping the parts of the flat view direction gives the direction to the right. Looking
        // along (0, 0, 1), right is (1, 0, 0), so an offset of (5000, 0, 0) with a reach of 10,000
        // becomes (0.5, 0).
        var ahead = forward.Flat().Direction();
        return new Vector2(Vector3.Dot(offset, new Vector3(ahead.Z, 0, -ahead.X)), Vector3.Dot(offset, ahead)) / reach;
    }

    protected override void Created()
    {
        _signalBus.Subscribe<ChangeLayerSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<ApplySettingsChangesSignal>(Show, Object.Lifetime);
        // The reach goes back from 500 to 400 here, and otherwise stays wide after a planet was
        // created.
        _signalBus.Subscribe<SpaceSignal>(() => _systemReach = SystemReach, Object.Lifetime);
        _signalBus.Subscribe<CreatePlanetSignal>(() => _systemReach = WiderReach, Object.Lifetime);
        Show();
    }

    protected override void Updated()
    {
        // Without a main camera the next time isn't moved, so the following update tries again at
        // once.
        if (_time.Elapsed < _next || _stage.Main is not { } camera) return;
        _next = _time.Elapsed + SecondsBetweenUpdates;
        ShowDots(camera);
    }

    private void ShowDots(Camera camera)
    {
        // The list is reused, so dots of the last rebuild would pile up without this.
        _shown.Clear();
        var star = _space.GetCurrentSolarSystem() is { } system ? _stars.GetDataFromSave(system) : null;
        if (star is null) AddRegions();
        else AddSystem(star);
        if (_world.FindPlayerPlace() is { } player) _shown.Add(Player with { Place = player });
        var (middle, reach) = star is null ? (Vector3.Zero, SectorReach) : (star.StarPosition, _systemReach);
        var half = _minimapRect.Box.Size / 2;
        _dots.Show<Image, MinimapDot>(_shown, (image, dot) =>
        {
            // A planet 300 ahead of the star with a reach of 400 lands at 0.75 of half the
            // widget's height. Nothing here holds back dots beyond the reach.
            var place = WorldToMinimap(dot.Place - middle, camera.View.Forward, reach) * half;
            image.Sprite = dot.Sprite;
            image.Size = new Vector2(dot.Size);
            image.Tint = dot.Colour;
            image.Offset = place with { Y = -place.Y };
        });
    }

    private void Show() => Object.Active = _views.IsInSpace && _settings.IsMinimapShow;

    private void AddRegions()
    {
        foreach (var region in _regions.GetDataFromSave())
        {
            // The region exactly at the origin is told apart by its position alone.
            _shown.Add(region.WorldPosition == Vector3.Zero
                ? new MinimapDot(region.WorldPosition, new NamedSprite("galaxy"), 34, Palette.Gold)
                : new MinimapDot(region.WorldPosition, new NamedSprite("ring"), 18, Palette.Pink));
        }
    }

    private void AddSystem(StarData star)
    {
        _shown.Add(new MinimapDot(star.StarPosition, new NamedSprite("star"), 30, Palette.Gold));
        foreach (var planet in _planets.GetDataFromSave())
        {
            // The save can hold planets of other stars, and one without a current position gets no
            // dot.
            if (planet.ParentUID == star.StarUID && _planets.GetCurrentPlanetPosition(planet.UID) is { } place)
                _shown.Add(new MinimapDot(place, new NamedSprite("planet"), 24, Palette.Cyan));
        }
    }

    private readonly record struct MinimapDot(Vector3 Place, Sprite Sprite, float Size, Colour Colour);
}
