namespace Corvamere.Engine;

/// <param name="X">Distance from the start of the line.</param>
/// <param name="Rise">Height above the baseline.</param>
/// <param name="Size">Font size in units of the canvas.</param>
/// <param name="Colour">Null if the letter has the colour of the whole text.</param>
/// <param name="Link">The id of the link to which the letter belongs, or null.</param>
internal record struct Letter(char Code, bool Bold, int Line, float X, float Rise, float Size, Colour? Colour, bool IsUnderlined, string? Link);
