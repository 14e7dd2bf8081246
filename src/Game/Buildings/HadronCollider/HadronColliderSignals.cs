namespace Quenvell.Game;

/// <summary>Opens the window of the particle collider, or of DirizoZud.</summary>
public sealed class ParticleColliderWindowSignal() : WindowSignal(WindowTypeEnum.HadronColliderWindow)
{
    public bool Hadron;
}
