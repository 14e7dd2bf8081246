namespace Quenvell.Game;

/// <summary>A feature that brings forth particles and wants to know when they are taken, such as a field that grows emptier.</summary>
public interface IParticleOwner
{
    /// <summary>Somebody takes the particle, which still has all that its owner gave it.</summary>
    void NoteCollected(Entity particle);

    /// <summary>That was all for now.</summary>
    void ReportCollected();
}
