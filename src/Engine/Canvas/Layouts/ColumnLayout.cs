namespace Corvamere.Engine;

/// <summary>Places its children from top to bottom.</summary>
public sealed class ColumnLayout() : LineLayout(isColumn: true);
