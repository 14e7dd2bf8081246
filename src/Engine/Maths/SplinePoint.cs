namespace Corvamere.Engine;

/// <summary>A point that a <see cref="Spline"/> passes through, with four free numbers that change smoothly along the way.</summary>
public readonly record struct SplinePoint(Vector3 Position, Vector4 Values = default);
