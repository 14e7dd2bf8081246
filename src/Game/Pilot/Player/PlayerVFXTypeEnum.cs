/*
 * Selects the effect for PlayerCharacterMonoVFXController, which plays nothing for None.
 */
namespace Quenvell.Game;

public enum PlayerVFXTypeEnum
{
    None = 0,
    RewardBurst = 1,
}
