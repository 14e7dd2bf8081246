namespace Quenvell.UI;

/// <summary>
/// Tells the name of a sight, a fact about it, and how many kinds of sights the player has seen, in space or below the ground. Until the game is closed, it
/// appears once for each kind in space, and once for each sight below the ground. The first visit to a kind also pays some experience. The caption waits while
/// something else asks for the player's attention, and disappears when they fly on.
/// </summary>
public sealed class WonderCaption : WidgetComponent
{
    /// <summary>A visit pays this part of a level.</summary>
    private const int VisitsPerLevel = 10;

    private const float SecondsToAppear = 0.5f;

    private const double SecondsToRead = 9;

    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _fact = null!;
    [Content] private readonly Label _gain = null!;
    [Content] private readonly Label _count = null!;

    private readonly HashSet<(WonderKindEnum Kind, Vector3 Place)> _told = [];
    private WondersSO _wonders = null!;
    private WonderVisits _visits = null!;
    private WonderGreeting _greeting = null!;
    private PlayerFreedom _freedom = null!;
    private OpenBillboards _billboards = null!;
    private SignRoom _room = null!;
    private ExperienceManager _experience = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private Stage _stage = null!;
    private Wonder? _wonder;
    private bool _isTold;
    private double _secondsLeft;
    private Vector2 _home;

    /// <summary>Whether a good part of the sight is in the picture.</summary>
    private bool IsSeen => _wonder is { Looks: var looks } && _stage.Main is { } camera && camera.View.Sees(looks.Place, looks.Size / 2);

    private bool IsInWay => !_freedom.CanGo || _billboards.IsAnyOver(Widget.ScreenBox);

    public void Init(
        WondersSO wonders, WonderVisits visits, WonderGreeting greeting, PlayerFreedom freedom, OpenBillboards billboards, SignRoom room,
        ExperienceManager experience, SignalBus signalBus, GameTime time, Stage stage)
    {
        (_wonders, _visits, _greeting, _freedom, _billboards, _room) = (wonders, visits, greeting, freedom, billboards, room);
        (_experience, _signalBus, _time, _stage) = (experience, signalBus, time, stage);
    }

    protected override void Created()
    {
        _greeting.Begun += OnGreeting;
        _home = Widget.Offset;
        _room.Add(Widget, SignRank.Headline); // The signpost makes room, so that the player can read the text to its end.
    }

    protected override void Updated()
    {
        if (_wonder is not { } wonder) return;
        if (!IsSeen) _wonder = null;
        if (!IsSeen || IsInWay)
        {
            Widget.Alpha = 0;
            return;
        }

        if (!_isTold) Tell(wonder);
        _secondsLeft -= _time.Delta;
        Widget.Alpha = Widget.Alpha.Toward(_secondsLeft > 0 ? 1 : 0, _time.Delta / SecondsToAppear);
        if (Widget.Alpha == 0) _wonder = null;
    }

    protected override void Destroyed() => _greeting.Begun -= OnGreeting;

    private string TellCount(bool isBelowGround)
    {
        var all = _wonders.Facts.Keys.Where(kind => _wonders.AreBelowGround(kind) == isBelowGround).ToList();
        var seen = all.Count(_visits.Has);
        if (!isBelowGround) return $"{seen} of {all.Count} sights in space seen";
        return seen == 1 ? $"The first of {all.Count} sights. The others light up, too." : $"{seen} of {all.Count} sights seen";
    }

    private void OnGreeting(Wonder wonder)
    {
        if (Widget.Alpha > 0 || !_wonders.Facts.ContainsKey(wonder.Kind) || _told.Contains(KeyOf(wonder))) return;
        (_wonder, _isTold) = (wonder, false);
    }

    private void Tell(Wonder wonder)
    {
        (_isTold, _secondsLeft) = (true, SecondsToRead);
        _told.Add(KeyOf(wonder));
        var experience = _visits.Add(wonder.Kind) ? _experience.Requirement / VisitsPerLevel : 0;
        if (experience > 0) _signalBus.Fire(new ExperienceSignal { Experience = experience });
        (_name.Text, _fact.Text) = _wonders.Describe(wonder.Kind, wonder.Looks.Place);
        _gain.Text = experience > 0 ? $"+{NumberUtils.ToShortScale(experience)} XP" : "";
        _count.Text = TellCount(_wonders.AreBelowGround(wonder.Kind));
        StandClear();
    }

    private (WonderKindEnum Kind, Vector3 Place) KeyOf(Wonder wonder) => (wonder.Kind, _wonders.AreBelowGround(wonder.Kind) ? wonder.Above : default);

    /// <summary>Moves the caption to the nearest place where it covers neither the player nor their golden arrow.</summary>
    private void StandClear()
    {
        Widget.Offset = _home;
        Widget.RebuildNow();
        Widget.Offset += _room.FindWay(Widget.ScreenBox, SignRank.Headline, last: default) / Canvas.ScaleFor(_stage.Screen);
    }
}
