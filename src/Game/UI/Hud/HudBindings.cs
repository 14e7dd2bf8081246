namespace Quenvell.UI;

/// <summary>Lets the installer of a feature add buttons, balances and other objects to the HUD.</summary>
public static class HudBindings
{
    /// <summary>Adds the object from a content file. Objects at the same place are sorted by order, then by the order of their features.</summary>
    public static void Hud(this Bindings bind, HudPlaceEnum place, string file, int order = 0) => bind.Given(new HudFile(place, file, order));
}

internal sealed record HudFile(HudPlaceEnum Place, string Key, int Order);
