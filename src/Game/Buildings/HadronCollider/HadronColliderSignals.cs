namespace Quenvell.Game;

/// <summary>Opens the window of the hadron collider, or of the mixer.</summary>
public sealed class ParticleColliderWindowSignal : WindowSignal
{
    public bool Hadron;
}
