namespace Quenvell.UI;

/// <summary>The button for one of the player's possible answers.</summary>
public sealed class UICharacterConversationOption : WidgetComponent<Button>
{
    [Content] private readonly Label _text = null!;

    public Action? Clicked { get; set; }

    public void SetLabel(string text) => _text.Text = text;

    protected override void Created() => Widget.Clicked += () => Clicked?.Invoke();
}
