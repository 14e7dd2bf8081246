namespace Corvamere.Engine;

/// <summary>One letter of a text that has been laid out.</summary>
/// <param name="X">From the start of its line.</param>
/// <param name="Rise">Above the foot of its line.</param>
/// <param name="Size">In the units of the canvas.</param>
/// <param name="Colour">Its own one, or none.</param>
/// <param name="Link">What is pressed there, if anything.</param>
internal record struct Letter(char Code, bool Bold, int Line, float X, float Rise, float Size, Colour? Colour, bool IsUnderlined, string? Link);
