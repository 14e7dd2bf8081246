namespace Corvamere.Engine;

/// <param name="Size">The height from ascent to descent. Capitals take three fifths of this height.</param>
public readonly record struct TextStyle(float Size, bool Bold = false, bool Wraps = false, bool HasMarkup = true);
