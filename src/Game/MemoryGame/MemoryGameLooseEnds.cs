/*
 * Offers a single goal, to pass level 10 in one run, with its progress and an errand that leads to
 * the mission.
 */
namespace Quenvell.MemoryGame;

internal sealed class MemoryGameLooseEnds(MemoryGameManager memoryGame) : ILooseEndSource
{
    private const string Name = "Learn the floor by heart";
    /// <summary>
    /// Used in the text and as the cap of the progress, so a player who got further still sees 10
    /// of 10.
    /// </summary>
    private const int Levels = 10;

    public IEnumerable<LooseEnd> MakeLooseEnds() =>
    [
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForMemory, Name,
            static () => $"One wrong step, and you fall. Pass level {Levels} of the memory floor in a single run.",
            "The floor forgets things before you do.", "layers",
            () => (Math.Min(memoryGame.BestLevel, Levels), Levels))
        {
            FindErrand = static () => new Errand(MissionTypeEnum.MemoryGame, Name),
        },
    ];
}
