namespace Quenvell.UI;

/// <summary>
/// Gives each offer a place below the menu, which it keeps while it is shown. A vanished offer leaves its place empty for the next one, so that no button moves
/// away from where the player last saw it.
/// </summary>
internal sealed class HudMenuOffers
{
    /// <summary>From top to bottom. An empty place is null.</summary>
    public List<HudMenuItem?> All { get; } = [];

    /// <param name="room">Number of places.</param>
    /// <param name="behind">Gets the offers for which there is no place.</param>
    public void Arrange(List<HudMenuItem> items, int room, List<HudMenuItem> behind)
    {
        while (All.Count < room) All.Add(null);
        All.RemoveRange(room, All.Count - room);
        for (var i = 0; i < room; i++)
        {
            if (All[i] is not { IsShown: false } gone) continue;
            gone.Button.Alpha = 0; // When the offer comes back, it slides in instead of moving from its old place.
            All[i] = null;
        }

        foreach (var item in items)
        {
            if (item is not { IsOffer: true, IsShown: true } || All.Contains(item)) continue;
            if (All.IndexOf(null) is >= 0 and var free) All[free] = item;
            else behind.Add(item);
        }
    }
}
