namespace Quenvell.Game;

/// <summary>A feature with things that take their time and are announced to the player.</summary>
public interface IPromises
{
    /// <summary>Things that come by themselves, and things that have come and only wait for the player.</summary>
    IEnumerable<Promise> FindPromises();

    /// <summary>Only the things that have come and wait for the player. This is asked often.</summary>
    IEnumerable<Promise> FindReady() => FindPromises().Where(static promise => promise.SecondsLeft <= 0);
}
