namespace Corvamere.Engine;

/// <summary>A point of a <see cref="Spline"/>, with four free numbers that are interpolated along the curve.</summary>
public readonly record struct SplinePoint(Vector3 Position, Vector4 Values = default);
