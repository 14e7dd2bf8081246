namespace Quenvell.Game;

/// <summary>Shows the wonders below the current layer and those in space. A visit is answered with light and a chord.</summary>
public sealed class WondersView : DrawnComponent
{
    private const float SecondsToAppear = 4, SecondsToStepForward = 5;

    /// <summary>Wonders that the player hasn't visited yet light up this often.</summary>
    private const float SecondsBetweenCalls = 5;

    /// <summary>
    /// Visibility of wonders behind the border, and of all wonders until the player has reached the first goal. Those within reach still react to a visit.
    /// </summary>
    private const float Beyond = 0.32f, WidthOfBorder = 30;

    private readonly Dictionary<LayerTypeEnum, Wonder[]> _wonders = [];
    private RealUniverse _universe = null!;
    private GameECSViewsManager _views = null!;
    private PlayableAreaMediator _area = null!;
    private GalaxySectorController _sector = null!;
    private World _world = null!;
    private WonderPainter _painter = null!;
    private SkyWonderPainter _skyPainter = null!;
    private WonderGreeting _greeting = null!;
    private WonderVisits _visits = null!;
    private ExperienceManager _experience = null!;
    private PointedSight _pointed = null!;
    private GameTime _time = null!;
    private LayerTypeEnum _layer;
    private double _start;
    private float _presence = 1;

    public void Init(
        WondersSO wonders, RealUniverse universe, GameECSViewsManager views, PlayableAreaMediator area, GalaxySectorController sector, World world,
        WonderPainter painter, SkyWonderPainter skyPainter, WonderGreeting greeting, WonderVisits visits, ExperienceManager experience,
        PointedSight pointed, GameTime time)
    {
        (_universe, _views, _area, _sector, _world) = (universe, views, area, sector, world);
        (_painter, _skyPainter, _greeting, _visits, _experience) = (painter, skyPainter, greeting, visits, experience);
        (_pointed, _time) = (pointed, time);
        foreach (var (layer, all) in wonders.Layers)
        {
            _wonders[layer] =
            [
                .. all.Select(static wonder => new Wonder(new DrawnWonder(
                    wonder.Kind, wonder.Place, wonder.Size, Light.FromColour(wonder.Colour), Light.FromColour(wonder.LightColour), 1))
                {
                    Name = wonder.Name, Level = wonder.Level,
                }),
            ];
        }
    }

    /// <summary>The wonders are hidden in the view of a single solar system.</summary>
    private bool AreSeen => _universe.IsOn && (_layer != LayerTypeEnum.Space || _sector.SeenSector is not null);

    private float Presence => float.Lerp(Beyond, 1, _presence);

    public override void Draw(Frame frame)
    {
        if (_layer != _views.CurrentLayerType || !AreSeen)
        {
            _layer = _views.CurrentLayerType;
            _start = frame.Time;
        }

        if (_start == frame.Time || !_wonders.TryGetValue(_layer, out var wonders)) return;
        var appeared = Ease.CubicOut.At(Math.Clamp((float)(frame.Time - _start) / SecondsToAppear, 0, 1));
        foreach (var wonder in wonders)
        {
            if (!Shines(wonder)) continue;
            var looks = wonder.Looks;
            var awake = Math.Max(looks.Awake, _visits.Has(wonder) ? 0 : Call(frame));
            if (_layer == LayerTypeEnum.Space)
            {
                _skyPainter.Draw(frame, looks with { Shown = appeared, Awake = awake });
                continue;
            }

            var shown = Math.Min(ShownWithin(_area.GetVisibleBorder(), looks.Place), float.Lerp(Presence, 1, looks.Awake));
            _painter.Draw(frame, looks with { Shown = appeared * shown, Awake = awake });
        }

        _greeting.Draw(frame);
    }

    protected override void Updated()
    {
        _presence = _universe.IsFamiliar ? _presence.Toward(1, _time.Delta / SecondsToStepForward) : 0;
        if (_layer != _views.CurrentLayerType || !_wonders.TryGetValue(_layer, out var wonders)) return;
        var pilot = AreSeen ? _world.FindPlayerPlace() : null;
        var pointed = _pointed.Find()?.Place;
        foreach (var wonder in wonders)
        {
            if (Shines(wonder) && wonder.Notice(pilot, _time.Delta, wonder.Looks.Place == pointed)) _greeting.Begin(wonder);
        }
    }

    private bool Shines(Wonder wonder) => wonder.Level <= _experience.CurrentPlayerLevel;

    private float Call(Frame frame) => _presence * (0.5f - 0.5f * MathF.Cos((float)(frame.Time % SecondsBetweenCalls) * MathF.Tau / SecondsBetweenCalls));

    private static float ShownWithin(float border, Vector3 place)
    {
        var way = (Vector3.Distance(place.Flat(), PlayableAreaMediator.VisibleMiddle) - border) / WidthOfBorder;
        return float.Lerp(1, Beyond, Math.Clamp(way, 0, 1));
    }
}
