namespace Quenvell.UI;

/// <summary>
/// Decides which buttons are in the column and which are in the drawer. Buttons keep their order, so that the player finds them again: new ones are added
/// behind the existing ones. Offers, which come and go, are below them.
/// </summary>
/// <param name="menu">The button that opens the drawer.</param>
internal sealed class HudMenuOrder(HudMenuItem menu)
{
    private readonly HudMenuOffers _offers = new();

    /// <summary>All buttons, whether they are shown or not.</summary>
    public List<HudMenuItem> Items { get; } = [];

    /// <summary>The buttons in the column, from top to bottom.</summary>
    public List<HudMenuItem> Outside { get; } = [];

    /// <summary>The buttons in the drawer.</summary>
    public List<HudMenuItem> Behind { get; } = [];

    /// <inheritdoc cref="HudMenuOffers.All"/>
    public List<HudMenuItem?> Offers => _offers.All;

    /// <param name="room">Number of buttons for which there is room in the column.</param>
    /// <inheritdoc cref="HudMenuOffers.Arrange"/>
    public void Sort(int room, bool keepsPlaces)
    {
        Outside.Clear();
        Behind.Clear();
        // The menu button only appears if there is more than one thing in the drawer. Until then, that thing takes its place.
        var hasDrawer = menu.Button.Active = NeedsDrawer(room);
        if (hasDrawer) Outside.Add(menu);
        foreach (var item in Items)
        {
            if (item is { IsShown: true, IsInDrawer: true }) (hasDrawer || item.IsLocked ? Behind : Outside).Add(item);
        }

        // In reverse order, so that the next button to be unlocked leaves the end of the drawer and no other button moves.
        for (var i = Items.Count - 1; i >= 0; i--)
        {
            if (Items[i] is { IsShown: true, IsInDrawer: false, IsLocked: true } locked) Behind.Add(locked);
        }

        foreach (var item in Items)
        {
            if (item is { IsShown: true, IsInDrawer: false, IsLocked: false, IsOffer: false }) (Outside.Count < room ? Outside : Behind).Add(item);
        }

        _offers.Arrange(Items, room - Outside.Count, Behind, keepsPlaces);
        foreach (var offer in Offers) if (offer is not null) Outside.Add(offer);
    }

    private bool NeedsDrawer(int room)
    {
        var (inDrawer, all) = (0, 0);
        foreach (var item in Items)
        {
            if (!item.IsShown || item.IsLocked) continue;
            all++;
            if (item.IsInDrawer) inDrawer++;
        }

        return inDrawer > 1 || all > room;
    }
}
