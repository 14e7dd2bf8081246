/*
 * Tells apart the states of a conversation; an unset value is None.
 */
namespace Quenvell.UI;

public enum UIConversationStateEnum
{
    None = 0,
    Idle = 1,
    Monologue = 2,
    SelectOption = 3,
}
