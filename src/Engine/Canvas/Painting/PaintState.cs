namespace Corvamere.Engine;

/// <summary>Where a widget draws: keep it and put it back around what has a place of its own.</summary>
/// <param name="Origin">The widget's upper left corner in its space.</param>
/// <param name="Scale">Units of the space for each unit of the widget.</param>
/// <param name="Softness">From how far before each side of the clip all fades: left, top, right, bottom.</param>
internal record struct PaintState(Vector2 Origin, float Scale, float Alpha, Box Clip, int Space, Vector4 Softness = default);
