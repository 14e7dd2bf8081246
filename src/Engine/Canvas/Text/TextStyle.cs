namespace Corvamere.Engine;

/// <summary>How a text is set.</summary>
/// <param name="Size">The height from ascent to descent; capitals have three fifths of it.</param>
public readonly record struct TextStyle(float Size, bool Bold = false, bool Wraps = false, bool HasMarkup = true);
