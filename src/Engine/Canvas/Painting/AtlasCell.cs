namespace Corvamere.Engine;

/// <summary>Where a letter or a sign lies in the atlas.</summary>
/// <param name="Part">Left, top, right and bottom, as shares of the atlas.</param>
/// <param name="Size">Size in pixels of the atlas.</param>
/// <param name="Offset">Distance from the letter's place on its line to the upper left corner of the cell.</param>
public readonly record struct AtlasCell(Vector4 Part, Vector2 Size, Vector2 Offset);
