/*
 * Flies the camera to a black hole that has just grown and begins a spectacle there, as long as
 * the player is looking at the sector and the black hole is saved.
 */
namespace Quenvell.Game;

/// <summary>Lets the player watch how a black hole swallows its stars and grows.</summary>
public sealed class BlackHoleGrowth(
    BlackHoleMediator blackHoles, SpaceMediator space, CameraModel camera, Spectacle spectacle, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    private const float Seconds = 4.9f;
    private const float SecondsToFlyThere = 1.2f;

    public void Initialize() => signalBus.Subscribe<UpgradeBlackHoleStateAfterUpgrade>(OnGrown, lifetime);

    private void OnGrown(UpgradeBlackHoleStateAfterUpgrade signal)
    {
        if (!space.IsOverSector || blackHoles.GetDataFromSave(signal.UID) is not { } blackHole) return;
        camera.InvokeSetCameraPosition(blackHole.WorldPosition, SecondsToFlyThere);
        // The condition goes along as a delegate, so that it can be asked again after the start,
        // when the player may have left the sector.
        spectacle.Begin(this, Seconds, () => space.IsOverSector);
    }
}
