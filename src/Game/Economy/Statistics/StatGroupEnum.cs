/*
 * Groups for statistics; a Stat stores its group beside its value.
 */
namespace Quenvell.Game;

public enum StatGroupEnum
{
    None = 0,
    Star = 1,
    Graviton = 2,
    Player = 3,
    OfflineResources = 4,
    Game = 5,
    TimeInGame = 6,
}
