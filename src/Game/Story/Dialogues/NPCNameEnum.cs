/*
 * Identifies a non-player character, with zero for nobody.
 */
namespace Quenvell.Data;

public enum NPCNameEnum
{
    Nobody = 0,
    GuideCharacter = 1,
}
