namespace Corvamere.Engine;

/// <summary>Sizes along the entity's own axes, on top of its scale, for lines and beams.</summary>
public readonly record struct Stretch(Vector3 Scale);
