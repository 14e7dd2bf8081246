/*
 * Tells the player's character from a non-player character as the speaker.
 */
namespace Quenvell.Data;

public enum DialogueSpeakerEnum
{
    PlayerCharacter = 0,
    NonPlayerCharacter = 1,
}
