namespace Quenvell.MemoryGame.UI;

internal static class LossTexts
{
    public static string Tell(this MemoryGameLossReasonEnum reason) => reason == MemoryGameLossReasonEnum.Timeout ? "Time's up!" : "Wrong tile!";
}
