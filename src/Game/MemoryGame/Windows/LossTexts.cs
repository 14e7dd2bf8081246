namespace Quenvell.MemoryGame.UI;

/// <summary>What ended a round, as the player reads it.</summary>
internal static class LossTexts
{
    public static string Tell(this MemoryGameLossReasonEnum reason) => reason == MemoryGameLossReasonEnum.Timeout ? "Time's up!" : "Wrong tile!";
}
