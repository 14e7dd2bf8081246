namespace Quenvell.Game;

/// <summary>Lets all who look regularly for the player's next step do so in the same tick, so that they share the search.</summary>
public static class RegularLooks
{
    private const int TicksBetweenLooks = 36;

    public static bool IsLookDue(this GameTime time) => time.Tick % TicksBetweenLooks == 0;
}
