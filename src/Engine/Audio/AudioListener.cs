namespace Corvamere.Engine;

/// <summary>Who hears the world: where, and which way in the world is right on the screen.</summary>
public readonly record struct AudioListener(Vector3 Position, Vector3 Right);
