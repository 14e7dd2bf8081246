namespace Quenvell.Data;

/// <summary>The characters who speak.</summary>
public enum NPCNameEnum
{
    Nobody = 0,
    GuideCharacter = 1,
}
