/*
 * Selects the curve of a scale animation: Smooth eases the elapsed part, while Linear uses it
 * unchanged.
 */
namespace Quenvell.Game;

public enum EcsAnimationTypeEnum
{
    Linear = 0,
    Smooth = 1,
}
