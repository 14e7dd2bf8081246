namespace Quenvell.Game;

/// <summary>Moves the player beside a core that becomes a remnant, so that they see it whole.</summary>
public sealed class RemnantBirth(SolarSystemController systems, CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private const float SecondsToMakeWay = 1;

    public void Initialize() => signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, lifetime);

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.SupernovaRemnant && systems.ShownStar is { SupernovaRemnantType: not StructureTypeEnum.None } star
            && star.StarUID == signal.GUID)
        {
            camera.InvokeSetCameraPosition(star.StarPosition + SolarSystemController.Beside, SecondsToMakeWay);
        }
    }
}
