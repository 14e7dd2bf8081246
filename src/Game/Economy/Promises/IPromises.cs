namespace Quenvell.Game;

/// <summary>A feature whose things take their time. Bound with its interfaces, it has them announced to the player.</summary>
public interface IPromises
{
    /// <summary>What comes by itself, and what has come and waits for nothing but him.</summary>
    IEnumerable<Promise> FindPromises();
}
