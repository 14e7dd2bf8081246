namespace Corvamere.Engine;

/// <summary>Where a letter or a sign lies in the atlas.</summary>
/// <param name="Part">Left, top, right and bottom, from 0 to 1.</param>
/// <param name="Size">In pixels of the atlas.</param>
/// <param name="Offset">From where the letter stands on its line to the upper left corner.</param>
public readonly record struct AtlasCell(Vector4 Part, Vector2 Size, Vector2 Offset);
