/*
 * Encodes alignment by order: TextLayout reads value % 3 as column, value / 3 as row.
 */
namespace Corvamere.Engine;

public enum TextAlign
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Centre,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}
