namespace Corvamere.Engine;

/// <summary>
/// A press or a release, with the position of the pointer in the system's coordinates. The position is null if the system hasn't reported it.
/// </summary>
internal readonly record struct ButtonChange(bool IsDown, Vector2? Place);
