namespace Quenvell.UI;

/// <summary>
/// Tells the name of a sight and a fact about it. The first visit also pays some experience, and counts the sights that the player has seen, in space or below
/// the ground. Later the caption appears only if the player stops there with nothing else to do, and once until the game is closed. It disappears at once when
/// the player flies on, or when something else asks for their attention.
/// </summary>
public sealed class WonderCaption : WidgetComponent
{
    /// <summary>A visit pays this part of a level.</summary>
    private const int VisitsPerLevel = 10;

    private const double SecondsToAppear = 0.5, SecondsToRead = 9;

    /// <summary>Half-life of the movement to a new place, in seconds.</summary>
    private const float GlideHalfLife = 0.08f;

    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _fact = null!;
    [Content] private readonly Label _gain = null!;
    [Content] private readonly Label _count = null!;

    private WondersSO _wonders = null!;
    private GameTime _time = null!;
    private WonderVisits _visits = null!;
    private WonderGreeting _greeting = null!;
    private PlayerFreedom _freedom = null!;
    private OpenBillboards _billboards = null!;
    private SignRoom _room = null!;
    private ExperienceManager _experience = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private Stage _stage = null!;
    private Lifetime _showing = new();
    private PlayerPace _pace = null!;
    private World _world = null!;
    private Wonder? _wonder;

    /// <summary>A sight that the caption tells of if the player stops there.</summary>
    private Wonder? _passed;

    /// <summary>The sights that the caption has told of since the start.</summary>
    private readonly HashSet<(WonderKindEnum Kind, string Name)> _told = [];
    private Vector2 _home;
    private Vector2 _aside; // From there to the place of the caption, in units of the canvas.

    /// <summary>Whether a good part of the sight is in the picture.</summary>
    private bool IsSeen => _wonder is { Looks: var looks } && _stage.Main is { } camera && camera.View.Sees(looks.Place, looks.Size / 2);

    private bool IsInWay => !_freedom.CanGo || _billboards.IsAnyOver(Widget.ScreenBox);

    public void Init(
        WondersSO wonders, WonderVisits visits, WonderGreeting greeting, PlayerFreedom freedom, OpenBillboards billboards, SignRoom room,
        ExperienceManager experience, SignalBus signalBus, Tweens tweens, Stage stage, PlayerPace pace, World world, GameTime time)
    {
        (_wonders, _visits, _greeting, _freedom, _billboards, _room) = (wonders, visits, greeting, freedom, billboards, room);
        (_experience, _signalBus, _tweens, _stage) = (experience, signalBus, tweens, stage);
        (_pace, _world, _time) = (pace, world, time);
    }

    protected override void Created()
    {
        _greeting.Begun += OnGreeting;
        _home = Widget.Offset;
        _room.Add(Widget, SignRank.Headline); // The signpost makes room, so that the player can read the text to its end.
    }

    protected override void Updated()
    {
        if (_passed is { } passed && _pace.IsResting && !IsInWay && IsAt(passed) && !(_billboards.AreAnyOpen && _visits.Has(passed)))
        {
            _passed = null;
            Tell(passed);
        }

        if (Widget.Alpha == 0) return;
        if (IsSeen && !IsInWay)
        {
            if (_room.IsOnArrow(Widget.ScreenBox)) StandClear();
            Widget.Offset = Vector2.Lerp(_home + _aside, Widget.Offset, MathF.Pow(0.5f, _time.Delta / GlideHalfLife));
            return;
        }

        _showing.End();
        Widget.Alpha = 0;
    }

    protected override void Destroyed() => _greeting.Begun -= OnGreeting;

    private bool IsAt(Wonder wonder) => _world.FindPlayerPlace() is { } pilot && Vector3.Distance(pilot.Flat(), wonder.Above) < wonder.Looks.Size;

    private string TellCount(bool isBelowGround)
    {
        var all = _wonders.FindAll(isBelowGround).ToList();
        var seen = all.Count(sight => _visits.Has(sight.Kind, sight.Name));
        if (isBelowGround) return seen == 1 ? "Your first sight. Others light up, too." : $"{seen} of {all.Count} sights seen";
        var later = _wonders.Layers[LayerTypeEnum.Space].Select(static sight => sight.Level).Where(level => level > _experience.CurrentPlayerLevel).ToList();
        var next = later.Count == all.Count - seen && later.Count > 0 ? $". The next one lights up at level {later.Min()}." : "";
        return $"{seen} of {all.Count} sights in space seen{next}";
    }

    private void OnGreeting(Wonder wonder)
    {
        if (_told.Contains((wonder.Kind, wonder.Name))) return;
        _passed = wonder;
        if (Widget.Alpha == 0 && !_visits.Has(wonder)) Tell(wonder);
    }

    private void Tell(Wonder wonder)
    {
        if (IsInWay || !_told.Add((wonder.Kind, wonder.Name))) return;
        _wonder = wonder;
        (_name.Text, _fact.Text) = _wonders.Describe(wonder.Kind, wonder.Looks.Place);
        _gain.Active = _count.Active = _visits.Add(wonder);
        if (_gain.Active) Reward(wonder);
        Widget.Offset = _home;
        Widget.RebuildNow();
        StandClear();
        Widget.Offset += _aside;
        _showing.End();
        _showing = Object.Lifetime.Part();
        _tweens.Value(0, 1, SecondsToAppear, alpha => Widget.Alpha = alpha, _showing);
        _tweens.Value(1, 0, SecondsToAppear, alpha => Widget.Alpha = alpha, _showing).After(SecondsToRead);
    }

    private void Reward(Wonder wonder)
    {
        var experience = _experience.Requirement / VisitsPerLevel;
        _signalBus.Fire(new ExperienceSignal { Experience = experience });
        _gain.Text = $"+{NumberUtils.ToShortScale(experience)} XP";
        _count.Text = TellCount(_wonders.AreBelowGround(wonder.Kind));
    }

    /// <summary>Finds the nearest place where the caption covers neither the player nor their golden arrow.</summary>
    private void StandClear()
    {
        var scale = Canvas.ScaleFor(_stage.Screen);
        var way = (Widget.Offset - _home) * scale;
        _aside = _room.FindWay(Widget.ScreenBox.Moved(-way.X, -way.Y), SignRank.Headline, last: way) / scale;
    }
}
