namespace Quenvell.Data;

/// <summary>The corner that the pointing hand points from.</summary>
public enum TutorialHighlightPositionEnum
{
    TopRight = 0,
    BottomRight = 1,
    BottomLeft = 2,
    TopLeft = 3,
}
