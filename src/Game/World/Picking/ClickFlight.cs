namespace Quenvell.Game;

/// <summary>
/// A click on a place in the world lets the player fly there, as one on its sign does. If the guide only talks meanwhile, that has heard him out as well.
/// </summary>
internal sealed class ClickFlight(FlightWithRoom withRoom, CameraModel camera, GameECSViewsManager views, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    public void Initialize() => signalBus.Subscribe<PlaceClickSignal>(OnClick, lifetime);

    private void OnClick(PlaceClickSignal signal)
    {
        if (views.CurrentLayerType == LayerTypeEnum.Space && !signal.IsGround) return; // There signs lead to things, and the singularity's place may be empty.
        if (signal.NeedsRoom) withRoom.Begin(signal.Place);
        else camera.InvokeFly(signal.Place, isOwnWay: signal.IsGround);
    }
}

/// <summary>The player has clicked on a place in the world to which he can fly.</summary>
/// <param name="Place">Its middle.</param>
/// <param name="NeedsRoom">He comes to take something with him.</param>
/// <param name="IsGround">There is nothing but the ground.</param>
public sealed record PlaceClickSignal(Vector3 Place, bool NeedsRoom = false, bool IsGround = false);
