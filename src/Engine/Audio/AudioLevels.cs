namespace Corvamere.Engine;

/// <summary>Volume, pitch and direction of a sound. A pitch of 2 is an octave higher. The pan runs from -1 (left) to 1 (right).</summary>
public readonly record struct AudioLevels(float Volume, float Pitch = 1, float Pan = 0);
