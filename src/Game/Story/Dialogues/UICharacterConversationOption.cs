namespace Quenvell.UI;

/// <summary>One of the answers that the player can give.</summary>
public sealed class UICharacterConversationOption : SceneComponent
{
    [Content] private readonly Label _text = null!;

    public Action? Clicked { get; set; }

    public void SetLabel(string text) => _text.Text = text;

    protected override void Created() => ((Button)Object).Clicked += () => Clicked?.Invoke();
}
