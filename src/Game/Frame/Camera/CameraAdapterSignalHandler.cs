/*
 * Translates game events into ChangeGameCameraStateTypeSignal, and holds no state of its own. Its
 * handlers choose the camera state and the seconds of the change, and Change sends them. Each such
 * request forces the zoom to change too.
 */
namespace Quenvell.Game;

/// <summary>Changes the state of the camera when the player changes the layer or places a structure.</summary>
public sealed class CameraAdapterSignalHandler(SignalBus signalBus, Lifetime lifetime, Waits waits) : IInitializable
{
    /// <summary>How much closer the camera begins after space. The journey moves it away again.</summary>
    private const float OffsetAfterSpace = -50;

    public void Initialize()
    {
        signalBus.Subscribe<ChangeLayerSignal>(OnChangeLayer, lifetime);
        signalBus.Subscribe<SpaceSignal>(OnSpace, lifetime);
        signalBus.Subscribe<StructurePlacementBeginSignal>(OnPlacementBegin, lifetime);
        signalBus.Subscribe<StructurePlacementCanceledSignal>(OnPlacementCanceled, lifetime);
    }

    private void OnChangeLayer(ChangeLayerSignal signal)
    {
        // Acts on leaving space alone; other changes of layer don't touch the camera here.
        if (signal.PreviousLayerType != LayerTypeEnum.Space || signal.CurrentLayerType == LayerTypeEnum.Space) return;
        waits.Start(async () =>
        {
            // The request follows the change of layer by a tenth of a second, then takes effect
            // with a duration of 0 and the closer start.
            await waits.Milliseconds(100, lifetime);
            Change(GameCameraStateTypeEnum.Default, 0, OffsetAfterSpace);
        });
    }

    private void OnSpace(SpaceSignal signal)
    {
        // Any other view of space leaves the camera's state as it is.
        if (signal.SpaceViewToShow == SpaceViewTypeEnum.GalaxySector) Change(GameCameraStateTypeEnum.Galaxy, 2);
        else if (signal.SpaceViewToShow == SpaceViewTypeEnum.SolarSystem) Change(GameCameraStateTypeEnum.SolarSystem, 0.5f);
    }

    /// <summary>
    /// Stars have a placement state of their own; all other groups share one.
    /// </summary>
    private void OnPlacementBegin(StructurePlacementBeginSignal signal) => Change(
        signal.StructureGroupType == StructureGroupTypeEnum.Star ? GameCameraStateTypeEnum.StarPlacement : GameCameraStateTypeEnum.StructurePlacement, 0.5f);

    /// <summary>
    /// Cancelling names no state, but asks for the one before the placement.
    /// </summary>
    private void OnPlacementCanceled() => Change(GameCameraStateTypeEnum.ResetToPreviousState, 0.5f);

    private void Change(GameCameraStateTypeEnum state, float duration, float offset = 0) => signalBus.Fire(new ChangeGameCameraStateTypeSignal
    {
        NewState = state,
        ForceZoomChange = true,
        ChangeDuration = duration,
        CameraDistanceOffset = offset,
    });
}
