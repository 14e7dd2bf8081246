namespace Quenvell.UI;

/// <summary>
/// Tells the name of a sight in space and a fact about it, once for each kind until the game is closed. The caption disappears at once when something else
/// asks for the player's attention.
/// </summary>
public sealed class WonderCaption : WidgetComponent
{
    private const double SecondsToAppear = 0.5, SecondsToRead = 9;

    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _fact = null!;

    private readonly HashSet<WonderKindEnum> _told = [];
    private WondersSO _wonders = null!;
    private WonderGreeting _greeting = null!;
    private PlayerFreedom _freedom = null!;
    private OpenBillboards _billboards = null!;
    private SignRoom _room = null!;
    private Tweens _tweens = null!;
    private Lifetime _showing = new();

    private bool IsInWay => !_freedom.CanGo || _billboards.IsAnyOver(Widget.ScreenBox);

    public void Init(
        WondersSO wonders, WonderGreeting greeting, PlayerFreedom freedom, OpenBillboards billboards, SignRoom room, Tweens tweens) =>
        (_wonders, _greeting, _freedom, _billboards, _room, _tweens) = (wonders, greeting, freedom, billboards, room, tweens);

    protected override void Created()
    {
        _greeting.Begun += OnGreeting;
        _room.Add(Widget, SignRank.Number);
    }

    protected override void Updated()
    {
        if (Widget.Alpha == 0 || !IsInWay) return;
        _showing.End();
        Widget.Alpha = 0;
    }

    protected override void Destroyed() => _greeting.Begun -= OnGreeting;

    private void OnGreeting(WonderKindEnum kind)
    {
        if (Widget.Alpha > 0 || IsInWay || !_wonders.Facts.TryGetValue(kind, out var fact) || !_told.Add(kind)) return;
        (_name.Text, _fact.Text) = (_wonders.Names[kind], fact);
        _showing.End();
        _showing = Object.Lifetime.Part();
        _tweens.Value(0, 1, SecondsToAppear, alpha => Widget.Alpha = alpha, _showing);
        _tweens.Value(1, 0, SecondsToAppear, alpha => Widget.Alpha = alpha, _showing).After(SecondsToRead);
    }
}
