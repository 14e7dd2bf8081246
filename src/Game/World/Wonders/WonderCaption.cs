namespace Quenvell.UI;

/// <summary>
/// Tells the name of a sight and a fact about it, and on the first visit what the player gets for it. Later the caption appears only if the player stops there
/// with nothing else to do, and once until the game is closed. It disappears at once when the player flies on, or when something else asks for their attention.
/// </summary>
public sealed class WonderCaption : WidgetComponent
{
    private const double SecondsToAppear = 0.5, SecondsToRead = 9;

    /// <summary>Half-life of the movement to a new place, in seconds.</summary>
    private const float GlideHalfLife = 0.08f;

    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _fact = null!;
    [Content] private readonly Label _gain = null!;
    [Content] private readonly Label _count = null!;

    [Service] private readonly WonderFacts _facts = null!;
    [Service] private readonly WonderGreeting _greeting = null!;
    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly PlayerArrowMark _arrow = null!;
    [Service] private readonly PlayerPace _pace = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;

    private Lifetime _showing = new();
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

    protected override void Created()
    {
        _greeting.Begun += OnGreeting;
        _home = Widget.Offset;
        _room.Add(Widget, SignRank.Caption); // The signpost makes room, so that the player can read the text to its end.
    }

    protected override void Updated()
    {
        if (_passed is { } passed && _pace.IsRestingWithin(passed.Looks.Size, passed.Above) && !IsInWay && (_facts.IsNew(passed) || !_billboards.AreAnyOpen))
        {
            _passed = null;
            Tell(passed);
        }

        if (Widget.Alpha == 0) return;
        if (IsSeen && !IsInWay)
        {
            if (_arrow.IsUnder(Widget.ScreenBox)) StandClear();
            Widget.Offset = Widget.Offset.Glide(_home + _aside, _time.Delta / GlideHalfLife);
            return;
        }

        _showing.End();
        Widget.Alpha = 0;
    }

    protected override void Destroyed() => _greeting.Begun -= OnGreeting;

    /// <summary>A new sight counts as told only once the player could read about it.</summary>
    private bool IsTold(Wonder wonder) => !_facts.IsNew(wonder) && _told.Contains((wonder.Kind, wonder.Name));

    private void OnGreeting(Wonder wonder)
    {
        if (IsTold(wonder)) return;
        _passed = wonder;
        if (Widget.Alpha == 0 && _facts.IsNew(wonder)) Tell(wonder);
    }

    private void Tell(Wonder wonder)
    {
        if (IsInWay || IsTold(wonder)) return;
        _told.Add((wonder.Kind, wonder.Name));
        if (_facts.Visit(wonder) is not { } news) return;
        _wonder = wonder;
        (_name.Text, _fact.Text, _gain.Text, _count.Text) = news;
        _gain.Active = _gain.Text.Length > 0;
        Widget.Offset = _home;
        Widget.RebuildNow();
        StandClear();
        Widget.Offset += _aside;
        _showing.End();
        _showing = Object.Lifetime.Part();
        _tweens.Value(0, 1, SecondsToAppear, alpha => Widget.Alpha = alpha, _showing);
        _tweens.Value(1, 0, SecondsToAppear, alpha => Widget.Alpha = alpha, _showing).After(SecondsToRead);
    }

    /// <summary>Finds the nearest place where the caption covers neither the player nor their golden arrow.</summary>
    private void StandClear() => _aside = _room.FindAside(Widget.ScreenBox, SignRank.Caption, Widget.Offset - _home);
}
