namespace Quenvell.UI;

/// <summary>Where the wallet is for what flies from it into the world: under the balance of the resource, or under the button of all resources.</summary>
public sealed class BalancePlaces(HudBalances balances, Stage stage)
{
    /// <summary>In front of everything that stands on the ground.</summary>
    private const float PartOfWay = 0.75f;

    public Vector3 Find(ResourceTypeEnum resource)
    {
        var view = stage.Main?.View ?? default;
        var depth = view.Depth(new Ray(view.Position, view.Forward).AtHeight(0) ?? view.Position) * PartOfWay;
        return view.ToWorld(balances.FindOrAll(resource)?.ScreenBox.Centre ?? default, depth);
    }
}
