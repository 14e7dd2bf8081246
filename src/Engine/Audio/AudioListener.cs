namespace Corvamere.Engine;

/// <summary>The position of the listener in the world, and the world direction that points right on the screen.</summary>
public readonly record struct AudioListener(Vector3 Position, Vector3 Right);
