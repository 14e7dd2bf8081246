namespace Quenvell.Game;

/// <summary>Opens the hadron collider, or the mixer.</summary>
public sealed class ParticleColliderWindowSignal : WindowSignal
{
    public bool Hadron;
}
