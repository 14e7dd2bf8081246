/*
 * Reports why the conversation returned: its messages ran out or an answer was chosen.
 */
namespace Quenvell.UI;

public enum ConversationReturnStateEnum
{
    None = 0,
    ConversationMessagesDepleted = 1,
    ConversationOptionSelected = 2,
}
