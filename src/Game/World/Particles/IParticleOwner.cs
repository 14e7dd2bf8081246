namespace Quenvell.Game;

/// <summary>A feature that creates particles and must know when they are collected.</summary>
public interface IParticleOwner
{
    /// <summary>Called before a collected particle loses the components that its owner has added.</summary>
    void NoteCollected(Entity particle);

    /// <summary>Called after all particles that are collected at the same time.</summary>
    void ReportCollected();
}
