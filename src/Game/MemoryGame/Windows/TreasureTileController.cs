namespace Quenvell.MemoryGame.UI;

/// <summary>A tile of the treasure round. It pulses until it is turned.</summary>
public sealed class TreasureTileController : WidgetComponent<Button>
{
    private const float Breath = 1.04f;
    private const float Joy = 1.1f;
    private const float Faint = 0.45f;
    private const float SecondsToShow = 0.5f;

    [Content] private readonly Image _icon = null!;

    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly SeededRandom _random = null!;

    private Action? _listener;
    private TreasureGameRewardType _found;
    private (Sprite? Sprite, Gradient Tint) _back;

    /// <summary>Shows the back of the tile.</summary>
    public void Show(Action turn)
    {
        _listener = turn;
        _found = TreasureGameRewardType.None;
        _tweens.Stop(Object);
        _styles.Apply(Object, "button.violet");
        _icon.Sprite = _back.Sprite;
        _icon.Tint = _back.Tint;
        Object.Scale = Vector3.One;
        Widget.Alpha = 1;
        _tweens.Scale(Object, new Vector3(Breath), 1 + _random.Between(0.1f, 0.5f)).Eased(Ease.QuadInOut).Swinging();
    }

    public void Reveal(TreasureGameRewardType size, float seconds)
    {
        _found = size;
        Turn(size, seconds);
    }

    /// <summary>Ends the round. Tiles of the winning size pulse, all others fade, and unturned tiles show what they hold.</summary>
    public void Finish(TreasureGameRewardType won, TreasureGameRewardType size, float after)
    {
        if (_found == won)
        {
            _tweens.Scale(Object, new Vector3(Joy), 0.35).Eased(Ease.QuadInOut).Swinging().After(after);
            return;
        }

        if (_found == TreasureGameRewardType.None) Turn(size, SecondsToShow, after);
        _tweens.Value(1, Faint, 0.5, alpha => Widget.Alpha = alpha, WhileEnabled).After(after);
    }

    protected override void Created()
    {
        _back = (_icon.Sprite, _icon.Tint);
        Widget.Clicked += () => _listener?.Invoke();
    }

    private void Turn(TreasureGameRewardType size, float seconds, float after = 0)
    {
        _tweens.Stop(Object);
        _tweens.Sequence(WhileEnabled)
            .Wait(after)
            .Append(_tweens.Scale(Object, new Vector3(0, 1, 1), seconds / 2).Eased(Ease.QuadIn))
            .Call(() => ShowFace(TreasureLook.Of(size)))
            .Append(_tweens.Scale(Object, Vector3.One, seconds / 2).Eased(Ease.BackOut));
    }

    private void ShowFace(TreasureLook look)
    {
        _styles.Apply(Object, look.Style);
        _icon.Sprite = new NamedSprite(look.Sign);
        _icon.Tint = Colour.White;
    }
}
