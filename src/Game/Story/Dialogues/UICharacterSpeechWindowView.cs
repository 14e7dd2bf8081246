namespace Quenvell.UI;

/// <summary>Shows what the guide says, letter by letter, or what he asks.</summary>
public sealed class UICharacterSpeechWindowView : SceneComponent
{
    /// <summary>How far his picture reaches beyond the left end of the bubble.</summary>
    private const float StandsOut = 20;

    [Content] private readonly Widget _veil = null!;
    [Content] private readonly Widget _speechBubble = null!;
    [Content] private readonly Widget _monologueContentPanel = null!;
    [Content] private readonly Label _monologueLabel = null!;
    [Content] private readonly Image _next = null!;
    [Content] private readonly Widget _optionContentPanel = null!;
    [Content] private readonly Label _optionLabel = null!;
    [Content] private readonly ItemList _options = null!;

    private WindowsModel _windows = null!;
    private GuidePortrait _guide = null!;
    private string _currentMessage = "";
    private int _shown;
    private Vector2 _place;

    public bool IsMessageTextCompleted => _shown >= _currentMessage.Length;

    public void Init(WindowsModel windows) => _windows = windows;

    /// <summary>Leaves so much room below the speaker, and does not darken it. Beside an open window he hides nothing of what he explains.</summary>
    public void Raise(float rise)
    {
        var aside = _windows.CoversWorld ? MathF.Max(0, (_speechBubble.Canvas!.Area.Width - _speechBubble.Size.X) / 2 - StandsOut) : 0;
        _speechBubble.Offset = _place - new Vector2(aside, rise);
        _veil.Active = rise == 0;
    }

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

    protected override void Created() => (_guide, _place) = (Object.GetInChildren<GuidePortrait>()!, _speechBubble.Offset);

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
