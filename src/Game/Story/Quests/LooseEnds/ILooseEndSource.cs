namespace Quenvell.Game;

/// <summary>Implemented by features in which the player can still reach something after the story.</summary>
public interface ILooseEndSource
{
    /// <summary>Called once.</summary>
    IEnumerable<LooseEnd> MakeLooseEnds();
}
