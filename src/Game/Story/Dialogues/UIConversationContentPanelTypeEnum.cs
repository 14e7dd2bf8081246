namespace Quenvell.UI;

/// <summary>The panels of the conversation window.</summary>
public enum UIConversationContentPanelTypeEnum
{
    None = 0,
    Monologue = 1,
    OptionSelect = 2,
}
