namespace Quenvell.UI;

/// <summary>Shows the guide's lines letter by letter, or a question with its answers.</summary>
public sealed class UICharacterSpeechWindowView : SceneComponent
{
    [Content] private readonly Widget _monologueContentPanel = null!;
    [Content] private readonly Label _monologueLabel = null!;
    [Content] private readonly Image _next = null!;
    [Content] private readonly Widget _optionContentPanel = null!;
    [Content] private readonly Label _optionLabel = null!;
    [Content] private readonly ItemList _options = null!;

    private GuidePortrait _portrait = null!;
    private string _currentMessage = "";
    private int _shown;

    public bool IsMessageTextCompleted => _shown >= _currentMessage.Length;

    public int MessageLength => _currentMessage.Length;

    public void SetActiveContentPanelByType(UIConversationContentPanelTypeEnum type)
    {
        _monologueContentPanel.Active = type == UIConversationContentPanelTypeEnum.Monologue;
        _optionContentPanel.Active = type == UIConversationContentPanelTypeEnum.OptionSelect;
    }

    public void UpdateOptionButtons(string label, IReadOnlyList<string> options, Action<int?> chosen)
    {
        _optionLabel.Text = label;
        _options.Show<UICharacterConversationOption, int>([.. Enumerable.Range(0, options.Count)], (button, option) =>
        {
            button.SetLabel(options[option]);
            button.Clicked = () => chosen(option);
        });
    }

    public void SetMessageText(string message)
    {
        _currentMessage = message;
        _shown = 0;
        ShowText();
    }

    public void CompleteMessageText()
    {
        _shown = _currentMessage.Length;
        ShowText();
    }

    protected override void Created() => _portrait = Object.GetInChildren<GuidePortrait>()!;

    protected override void Updated()
    {
        if (IsMessageTextCompleted) return;
        _shown++;
        ShowText();
    }

    /// <summary>Letters that are still to come are already in the text but transparent, so that no word jumps to the next line while it appears.</summary>
    private void ShowText()
    {
        _monologueLabel.Text = IsMessageTextCompleted ? _currentMessage : $"{_currentMessage[.._shown]}<color=#FFF0>{_currentMessage[_shown..]}</color>";
        _portrait.IsTalking = !IsMessageTextCompleted;
        _next.Active = IsMessageTextCompleted;
    }
}
