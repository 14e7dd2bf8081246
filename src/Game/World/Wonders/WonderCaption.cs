namespace Quenvell.UI;

/// <summary>Tells the name of a sight in space and a fact about it, once for each kind until the game is closed.</summary>
public sealed class WonderCaption : WidgetComponent
{
    private const double SecondsToAppear = 0.5, SecondsToRead = 7;

    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _fact = null!;

    private readonly HashSet<WonderKindEnum> _told = [];
    private WondersSO _wonders = null!;
    private WonderGreeting _greeting = null!;
    private PlayerFreedom _freedom = null!;
    private Tweens _tweens = null!;
    private Lifetime _showing = new();

    public void Init(WondersSO wonders, WonderGreeting greeting, PlayerFreedom freedom, Tweens tweens) =>
        (_wonders, _greeting, _freedom, _tweens) = (wonders, greeting, freedom, tweens);

    protected override void Created() => _greeting.Begun += OnGreeting;

    protected override void Destroyed() => _greeting.Begun -= OnGreeting;

    private void OnGreeting(WonderKindEnum kind)
    {
        if (!_freedom.IsUnled || !_wonders.Facts.TryGetValue(kind, out var fact) || !_told.Add(kind)) return;
        (_name.Text, _fact.Text) = (_wonders.Names[kind], fact);
        _showing.End();
        _showing = Object.Lifetime.Part();
        _tweens.Value(0, 1, SecondsToAppear, alpha => Widget.Alpha = alpha, _showing);
        _tweens.Value(1, 0, SecondsToAppear, alpha => Widget.Alpha = alpha, _showing).After(SecondsToRead);
    }
}
