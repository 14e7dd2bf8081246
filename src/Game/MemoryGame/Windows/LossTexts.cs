/*
 * Turns the reason for a loss into text; reasons without a case read as having left the floor.
 */
namespace Quenvell.MemoryGame.UI;

internal static class LossTexts
{
    public static string Tell(this MemoryGameLossReasonEnum reason) => reason switch
    {
        MemoryGameLossReasonEnum.Timeout => "Time's up!",
        MemoryGameLossReasonEnum.WrongCell => "Wrong tile!",
        _ => "You left the floor",
    };
}
