namespace Quenvell.UI;

/// <summary>
/// Gives each offer a place below the menu, always in the same order. Offers make room for each other and close gaps only once the pointer has left the menu:
/// no button moves away from a player who is about to press it.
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
            var isGone = All[i] is { IsShown: false };
            if (isGone) All[i]!.Button.Alpha = 0; // When the offer comes back, it slides in instead of moving from its old place.
            if (isGone || !keepsPlaces) All[i] = null;
        }

        foreach (var item in items)
        {
            if (item is not { IsOffer: true, IsShown: true } || All.Contains(item)) continue;
            if (All.IndexOf(null) is >= 0 and var free) All[free] = item;
            else behind.Add(item);
        }
    }
}
