namespace Quenvell.UI;

/// <summary>A condition of a people in about two words, which is green if it is met and red if not. A press explains it in full.</summary>
public sealed class SettlerWish : WidgetComponent<Button>
{
    [Content] private readonly Image _icon = null!;

    [Service] private readonly Styles _styles = null!;

    private CivilizationCondition? _wish;
    private Action<CivilizationCondition>? _asked;

    public void Show(CivilizationCondition wish, Action<CivilizationCondition> asked)
    {
        (_wish, _asked) = (wish, asked);
        _icon.Sprite = new NamedSprite(wish.Sign);
        Object.Get<Condition>()!.Show(wish.InShort, wish.IsMet);
        _styles.Apply(Object, wish.IsMet ? "cost.enough" : "cost.missing");
    }

    protected override void Created() => Widget.Clicked += () => _asked?.Invoke(_wish!);
}
