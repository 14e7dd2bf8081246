namespace Quenvell.Game;

/// <summary>
/// Shows the sights in the deep below the layer that the player is on, and those between the regions of space. Over one of them he is answered with
/// light and a chord, and nothing else.
/// </summary>
public sealed class WondersView : DrawnComponent
{
    private const float SecondsToAppear = 4;

    /// <summary>Behind the border they are silhouettes, which one can wish for.</summary>
    private const float Beyond = 0.32f, WidthOfBorder = 30;

    private const float SecondsToGreet = 3, Greeting = 0.30f;

    private readonly Dictionary<LayerTypeEnum, Wonder[]> _wonders = [];
    private RealUniverse _universe = null!;
    private GameECSViewsManager _views = null!;
    private PlayableAreaMediator _area = null!;
    private GalaxySectorController _sector = null!;
    private World _world = null!;
    private WonderPainter _painter = null!;
    private SkyWonderPainter _skyPainter = null!;
    private WavePainter _waves = null!;
    private AudioMixer _mixer = null!;
    private AudioClip _answer = null!;
    private GameTime _time = null!;
    private LayerTypeEnum _layer;
    private double _start;
    private Wonder? _greeting;
    private double _greetingAt;

    public void Init(
        WondersSO wonders, RealUniverse universe, GameECSViewsManager views, PlayableAreaMediator area, GalaxySectorController sector, World world,
        WonderPainter painter, SkyWonderPainter skyPainter, WavePainter waves, AudioMixer mixer, AudioLibrary library, GameTime time)
    {
        (_universe, _views, _area, _sector, _world, _painter, _skyPainter) = (universe, views, area, sector, world, painter, skyPainter);
        (_waves, _mixer, _answer, _time) = (waves, mixer, library.Get("WonderAnswer"), time);
        foreach (var (layer, all) in wonders.Layers)
        {
            _wonders[layer] =
            [
                .. all.Select(static wonder => new Wonder(new DrawnWonder(
                    wonder.Kind, wonder.Place, wonder.Size, Light.FromColour(wonder.Colour), Light.FromColour(wonder.LightColour), 1))),
            ];
        }
    }

    /// <summary>Within a star's system nothing of the sector is seen.</summary>
    private bool AreSeen => _universe.IsOn && (_layer != LayerTypeEnum.Space || _sector.SeenSector is not null);

    public override void Draw(Frame frame)
    {
        if (_layer != _views.CurrentLayerType || !AreSeen) (_layer, _start) = (_views.CurrentLayerType, frame.Time);
        if (_start == frame.Time || !_wonders.TryGetValue(_layer, out var wonders)) return;
        var appeared = Ease.CubicOut.At(Math.Clamp((float)(frame.Time - _start) / SecondsToAppear, 0, 1));
        foreach (var wonder in wonders)
        {
            if (_layer == LayerTypeEnum.Space) _skyPainter.Draw(frame, wonder.Looks with { Shown = appeared });
            else _painter.Draw(frame, wonder.Looks with { Shown = appeared * ShownWithin(_area.GetVisibleBorder(), wonder.Looks.Place) });
        }

        if (_greeting is not { Looks: var greeting }) return;
        _waves.Draw(frame, _greeting.Above, greeting.Size * 3, greeting.Light, Greeting, (float)(frame.Time - _greetingAt) / SecondsToGreet);
    }

    protected override void Updated()
    {
        if (_layer != _views.CurrentLayerType || !_wonders.TryGetValue(_layer, out var wonders)) return;
        var pilot = AreSeen ? _world.FindPlayerPlace() : null;
        foreach (var wonder in wonders)
        {
            if (!wonder.Notice(pilot, _time.Delta)) continue;
            (_greeting, _greetingAt) = (wonder, _time.Elapsed);
            _mixer.Start(_answer, take: (int)wonder.Kind);
        }
    }

    private static float ShownWithin(float border, Vector3 place)
    {
        var way = (Vector3.Distance(place with { Y = 0 }, PlayableAreaMediator.VisibleMiddle) - border) / WidthOfBorder;
        return float.Lerp(1, Beyond, Math.Clamp(way, 0, 1));
    }
}
