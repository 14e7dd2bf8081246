namespace Quenvell.Game;

/// <summary>A cell of a <see cref="TablePicture"/>. Column and row are counted from the upper left corner.</summary>
/// <param name="Exists">Whether there is such a thing in the player's universe.</param>
public readonly record struct MapCell(int Column, int Row, Gradient Colours, bool IsFound, bool Exists);
