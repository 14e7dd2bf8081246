namespace Quenvell.UI;

/// <summary>Shows what the guide says, letter by letter, or what he asks.</summary>
public sealed class UICharacterSpeechWindowView : SceneComponent
{
    [Content] private readonly Widget _monologueContentPanel = null!;
    [Content] private readonly Label _monologueLabel = null!;
    [Content] private readonly Image _next = null!;
    [Content] private readonly Widget _optionContentPanel = null!;
    [Content] private readonly Label _optionLabel = null!;
    [Content] private readonly ItemList _options = null!;

    private GuidePortrait _guide = null!;
    private string _currentMessage = "";
    private int _shown;

    public bool IsMessageTextCompleted => _shown >= _currentMessage.Length;

    public void SetActiveContentPanelByType(UIConversationContentPanelTypeEnum type)
    {
        _monologueContentPanel.Active = type == UIConversationContentPanelTypeEnum.Monologue;
        _optionContentPanel.Active = type == UIConversationContentPanelTypeEnum.OptionSelect;
    }

    public void UpdateOptionButtons(string label, IReadOnlyList<string> options, Action<int> chosen)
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
        (_currentMessage, _shown) = (message, 0);
        ShowText();
    }

    public void CompleteMessageText()
    {
        _shown = _currentMessage.Length;
        ShowText();
    }

    protected override void Created() => _guide = Object.GetInChildren<GuidePortrait>()!;

    protected override void Updated()
    {
        if (IsMessageTextCompleted) return;
        _shown++;
        ShowText();
    }

    /// <summary>What is still to come is there, but can't be seen, so that no word jumps to the next line while it grows.</summary>
    private void ShowText()
    {
        _monologueLabel.Text = IsMessageTextCompleted ? _currentMessage : $"{_currentMessage[.._shown]}<color=#FFF0>{_currentMessage[_shown..]}</color>";
        _guide.IsTalking = !IsMessageTextCompleted;
        _next.Active = IsMessageTextCompleted;
    }
}
