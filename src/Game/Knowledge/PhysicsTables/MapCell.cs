namespace Quenvell.Game;

/// <summary>A cell of a <see cref="TablePicture"/>. Column and row are counted from the upper left corner.</summary>
public readonly record struct MapCell(int Column, int Row, Gradient Colours, bool IsFound);
