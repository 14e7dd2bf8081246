/*
 * Renders what the speech window controller hands over. SetMessageText starts a line with no
 * letters visible, Updated reveals one more at a time, and CompleteMessageText reveals the rest at
 * once. These all change the count of shown letters and then call ShowText, which brings the
 * label, the portrait and the sign for the next line into agreement with it. Questions appear
 * whole, on a panel of their own.
 */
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

    [Content] private readonly Widget _veil = null!;
    [Content] private readonly Widget _speechBubble = null!;
    [Content] private readonly Image _tail = null!;
    [Content] private readonly Panel _bubble = null!;
    [Content] private readonly Widget _room = null!;
    [Content] private readonly Image _guide = null!;
    [Content] private readonly Button _muteButton = null!;

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly FeatureScenes _otherScenes = null!;
    [Service] private readonly Styles _styles = null!;

    private (Widget Part, string Style)[] _parts = [];
    private GuidePortrait _portrait = null!;
    private string _currentMessage = "";
    private int _shown;

    /// <summary>
    /// An empty message counts as completed at once, so the next press moves on.
    /// </summary>
    public bool IsMessageTextCompleted => _shown >= _currentMessage.Length;

    /// <summary>Puts the guide in front of the world, or small at the lower edge, beside a window or another scene.</summary>
    public void Stand()
    {
        var isAside = _windows.HidesWorld || _otherScenes.AreShown;
        // The suffix selects a variant of the same style, such as "guide.veil.aside" for
        // "guide.veil".
        foreach (var (part, style) in _parts) _styles.Apply(part, isAside ? style + ".aside" : style);
    }

    public void SetActiveContentPanelByType(UIConversationContentPanelTypeEnum type)
    {
        // At most one panel is active, and None hides both.
        _monologueContentPanel.Active = type == UIConversationContentPanelTypeEnum.Monologue;
        _optionContentPanel.Active = type == UIConversationContentPanelTypeEnum.OptionSelect;
    }

    public void UpdateOptionButtons(string label, IReadOnlyList<string> options, Action<int> chosen)
    {
        _optionLabel.Text = label;
        // The list is built from indexes instead of texts, so that a click reports the position of
        // the answer, even if two answers read the same.
        _options.Show<UICharacterConversationOption, int>([.. Enumerable.Range(0, options.Count)], (button, option) =>
        {
            button.SetLabel(options[option]);
            // Assigned rather than added, so a button calls one handler with its current index.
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

    protected override void Created()
    {
        _portrait = Object.GetInChildren<GuidePortrait>()!;
        _parts =
        [
            (_veil, "guide.veil"), (_speechBubble, "guide"), (_guide, "guide.picture"), (_tail, "guide.tail"), (_bubble, "guide.bubble"),
            (_room, "guide.room"), (_monologueLabel, "guide.words"), (_next, "guide.next"), (_muteButton, "guide.mute"),
        ];
    }

    protected override void Updated()
    {
        if (IsMessageTextCompleted) return;
        // One letter appears per update, so a line of 40 letters needs 40 updates.
        _shown++;
        ShowText();
    }

    /// <summary>Letters that are still to come are already in the text but transparent, so that no word jumps to the next line while it appears.</summary>
    private void ShowText()
    {
        // With "Hello" and two letters shown, the label gets "He", then "llo" inside a color tag
        // whose last digit, the alpha, is 0. A completed line has no tag.
        _monologueLabel.Text = IsMessageTextCompleted ? _currentMessage : $"{_currentMessage[.._shown]}<color=#FFF0>{_currentMessage[_shown..]}</color>";
        // The portrait talks just as long as letters are still appearing.
        _portrait.IsTalking = !IsMessageTextCompleted;
        _next.Active = IsMessageTextCompleted;
    }
}
