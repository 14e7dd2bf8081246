namespace Quenvell.Game;

/// <summary>What moves the pilot.</summary>
public enum PlayerCharacterStateTypeEnum
{
    None = 0,
    FollowPlayerEntity = 1,
    MemoryGame = 2,
}
