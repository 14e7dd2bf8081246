namespace Corvamere.Engine;

/// <summary>Where and how a widget draws. Save the state before drawing something that has a place of its own, and restore it afterwards.</summary>
/// <param name="Origin">The widget's upper left corner in its space.</param>
/// <param name="Scale">Units of the space per unit of the widget.</param>
/// <param name="Solidity">Opacity of surfaces, apart from their borders.</param>
/// <param name="Softness">Width of the strip that fades at each side of the clip: left, top, right, bottom.</param>
internal record struct PaintState(Vector2 Origin, float Scale, float Alpha, Box Clip, int Space, float Solidity = 1, Vector4 Softness = default);
