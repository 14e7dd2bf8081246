namespace Corvamere.Engine;

/// <summary>A press or a release, and where the pointer was, as the system counts it; null if the system hasn't told.</summary>
internal readonly record struct ButtonChange(bool IsDown, Vector2? Place);
