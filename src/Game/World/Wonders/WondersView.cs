/*
 * Created builds a Wonder for each entry of the settings, grouped by layer, and these objects keep
 * their state between pictures. Updated tells those of the shown layer about the pilot and the
 * pointed place, and begins a greeting when one of them takes notice. Draw completes their looks
 * with visibility and brightness, and gives them to the painter for space or for the ground. Both
 * take the layer from WonderPresence.
 */
namespace Quenvell.Game;

/// <summary>Shows the wonders below the current layer and those in space. A visit is answered with light and a chord.</summary>
public sealed class WondersView : DrawnComponent
{
    /// <summary>Wonders that the player hasn't visited yet light up this often.</summary>
    private const float SecondsBetweenCalls = 5;

    /// <summary>How bright they become then, compared with a visit.</summary>
    private const float LightOfCall = 0.35f;

    [Service] private readonly World _world = null!;
    [Service] private readonly WonderPainter _painter = null!;
    [Service] private readonly SkyWonderPainter _skyPainter = null!;
    [Service] private readonly WonderGreeting _greeting = null!;
    [Service] private readonly WonderVisits _visits = null!;
    [Service] private readonly SpaceSights _sights = null!;
    [Service] private readonly PointedSight _pointed = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly WondersSO _settings = null!;

    private readonly Dictionary<LayerTypeEnum, Wonder[]> _wonders = [];
    private WonderPresence _presence = null!;

    public override void Draw(Frame frame)
    {
        // Must come before Layer is read, since this call moves it on to the player's new layer.
        var appeared = _presence.Appear(frame.Time);
        if (appeared == 0 || !_wonders.TryGetValue(_presence.Layer, out var wonders)) return;
        foreach (var wonder in wonders)
        {
            if (!Shines(wonder)) continue;
            var looks = wonder.Looks;
            // The larger value wins, so a call never dims a wonder that is already awake.
            var awake = Math.Max(looks.Awake, _visits.Has(wonder) ? 0 : Call(frame));
            // ShownAt gets the wonder's own Awake without the call, so a call brightens a faint
            // wonder but doesn't make it more visible.
            if (_presence.Layer == LayerTypeEnum.Space) _skyPainter.Draw(frame, looks with { Shown = appeared, Awake = awake });
            else _painter.Draw(frame, looks with { Shown = appeared * _presence.ShownAt(looks.Place, looks.Awake), Awake = awake });
        }

        _greeting.Draw(frame);
    }

    protected override void Created()
    {
        foreach (var (layer, all) in _settings.Layers)
        {
            _wonders[layer] =
            [
                .. all.Select(static wonder => new Wonder(new DrawnWonder(
                    wonder.Kind, wonder.Place, wonder.Size, Light.FromColour(wonder.Colour), Light.FromColour(wonder.LightColour), 1))
                {
                    Name = wonder.Name, Entry = wonder,
                }),
            ];
        }

        _presence = Object.Get<WonderPresence>()!;
    }

    protected override void Updated()
    {
        // After a change of layer, this waits until Draw has taken over the new one.
        if (_presence.IsOld || !_wonders.TryGetValue(_presence.Layer, out var wonders)) return;
        var pilot = _presence.AreSeen ? _world.FindPlayerPlace() : null;
        var pointed = _pointed.Find()?.Place;
        foreach (var wonder in wonders)
        {
            if (Shines(wonder) && wonder.Notice(pilot, _time.Delta, wonder.Looks.Place == pointed)) _greeting.Begin(wonder);
        }
    }

    private bool Shines(Wonder wonder) => _sights.Shines(wonder.Entry!);

    /// <summary>
    /// Rises from 0 to 0.35 after 2.5 seconds and falls back. While Nearness is 0, there are no
    /// calls.
    /// </summary>
    private float Call(Frame frame) =>
        LightOfCall * _presence.Nearness * (0.5f - 0.5f * MathF.Cos((float)(frame.Time % SecondsBetweenCalls) * MathF.Tau / SecondsBetweenCalls));
}
