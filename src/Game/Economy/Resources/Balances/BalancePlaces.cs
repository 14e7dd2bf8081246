namespace Quenvell.UI;

/// <summary>
/// Finds the place in the world in front of a balance, from which its resource flies into the world. Without a balance, the button of all resources is used.
/// </summary>
public sealed class BalancePlaces(HudBalances balances, Stage stage)
{
    /// <summary>Share of the distance from the camera to the ground. The place is in front of everything that stands on the ground.</summary>
    private const float PartOfWay = 0.75f;

    public Vector3 Find(ResourceTypeEnum resource)
    {
        var view = stage.Main?.View ?? default;
        var depth = view.Depth(view.FindMiddle() ?? view.Position) * PartOfWay;
        return view.ToWorld(balances.Find(resource)?.ScreenBox.Centre ?? default, depth);
    }
}
