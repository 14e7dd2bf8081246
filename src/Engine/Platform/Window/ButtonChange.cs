namespace Corvamere.Engine;

/// <summary>A press or a release, and where the pointer was, as the system counts it.</summary>
internal readonly record struct ButtonChange(bool IsDown, Vector2 Place);
