/*
 * Kinds of popup windows. LevelUp1 to LevelUp10 equal their numbers, but plain LevelUp is 12.
 */
namespace Quenvell.UI;

public enum PopupWindowTypeEnum
{
    None = 0,
    LevelUp1 = 1,
    LevelUp2 = 2,
    LevelUp3 = 3,
    LevelUp4 = 4,
    LevelUp5 = 5,
    LevelUp6 = 6,
    LevelUp7 = 7,
    LevelUp8 = 8,
    LevelUp9 = 9,
    LevelUp10 = 10,
    StorageNoSpace = 11,
    LevelUp = 12,
}
