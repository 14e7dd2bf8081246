namespace Quenvell.Game;

/// <summary>What the character does on the memory game's grid.</summary>
public enum MemoryGameCharacterAnimationStateTypeEnum
{
    Wait = 0,
    Jump = 1,
    Fall = 2,
}
