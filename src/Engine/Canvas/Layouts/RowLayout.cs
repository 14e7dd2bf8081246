namespace Corvamere.Engine;

/// <summary>Places its children from left to right.</summary>
public sealed class RowLayout() : LineLayout(isColumn: false);
