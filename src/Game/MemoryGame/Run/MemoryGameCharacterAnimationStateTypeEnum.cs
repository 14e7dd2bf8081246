namespace Quenvell.Game;

public enum MemoryGameCharacterAnimationStateTypeEnum
{
    Wait = 0,
    Jump = 1,
    Fall = 2,
}
