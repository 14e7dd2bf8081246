/*
 * Selects the content panel of the speech window, for a monologue or a question.
 */
namespace Quenvell.UI;

public enum UIConversationContentPanelTypeEnum
{
    None = 0,
    Monologue = 1,
    OptionSelect = 2,
}
