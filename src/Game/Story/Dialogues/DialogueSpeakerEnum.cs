namespace Quenvell.Data;

/// <summary>Who speaks a line.</summary>
public enum DialogueSpeakerEnum
{
    PlayerCharacter = 0,
    NonPlayerCharacter = 1,
}
