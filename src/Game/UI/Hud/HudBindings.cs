namespace Quenvell.UI;

/// <summary>How a feature adds a button, a balance or anything else to the HUD, in its installer.</summary>
public static class HudBindings
{
    /// <summary>Something made from a content file. Things at one place stand in their order, then in that of their features.</summary>
    public static void Hud(this Bindings bind, HudPlaceEnum place, string file, int order = 0) => bind.Given(new HudFile(place, file, order));
}

internal sealed record HudFile(HudPlaceEnum Place, string Key, int Order);
