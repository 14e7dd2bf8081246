/*
 * Numbers the stages of a region in ascending order, because StarburstRegionData.IsFinished
 * compares them and counts Small and above as finished.
 */
namespace Quenvell.Game;

public enum StarburstRegionStateEnum
{
    None = 0,
    Center = 1,
    ConfigurationDone = 2,
    Small = 3,
    Medium = 4,
    Large = 5,
}
