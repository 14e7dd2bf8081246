namespace Quenvell.UI;

/// <summary>
/// Gives each offer a place below the menu. New offers come after the others, and gaps are closed only once the pointer has left the menu: no button moves away
/// from a player who is about to press it.
/// </summary>
internal sealed class HudMenuOffers
{
    /// <summary>From top to bottom. An empty place is null.</summary>
    public List<HudMenuItem?> All { get; } = [];

    /// <param name="room">Number of places.</param>
    /// <param name="behind">Gets the offers for which there is no place.</param>
    /// <param name="keepsPlaces">Whether a vanished offer leaves its place empty for the next one.</param>
    public void Arrange(List<HudMenuItem> items, int room, List<HudMenuItem> behind, bool keepsPlaces)
    {
        while (All.Count < room) All.Add(null);
        All.RemoveRange(room, All.Count - room);
        for (var i = 0; i < room; i++)
        {
            if (All[i] is not { IsShown: false } gone) continue;
            gone.Button.Alpha = 0; // When the offer comes back, it slides in instead of moving from its old place.
            All[i] = null;
        }

        if (!keepsPlaces) CloseGaps();

        foreach (var item in items)
        {
            if (item is not { IsOffer: true, IsShown: true } || All.Contains(item)) continue;
            if (All.IndexOf(null) is >= 0 and var free) All[free] = item;
            else behind.Add(item);
        }
    }

    private void CloseGaps()
    {
        var next = 0;
        for (var i = 0; i < All.Count; i++)
        {
            if (All[i] is not { } offer) continue;
            All[i] = null;
            All[next++] = offer;
        }
    }
}
