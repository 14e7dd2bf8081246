namespace Quenvell.Game;

/// <summary>
/// Lets the player watch how a core becomes a remnant. The pilot floats beside it, so that the player sees it whole. The interface disappears, and rewards and
/// lessons wait until the remnant is there.
/// </summary>
public sealed class RemnantBirth(
    SolarSystemController systems, CameraModel camera, Limelight limelight, PlayerHolds holds, Waits waits, GameTime time, SignalBus signalBus,
    Lifetime lifetime)
    : IInitializable
{
    private const float SecondsToMakeWay = 1;

    private const float SecondsOfBlackHole = 5.6f, SecondsOfOthers = 3;

    /// <summary>Share of the time after which the remnant begins to shine.</summary>
    private const float Ignition = 0.42f;

    private readonly Newcomer _newest = new(time);

    public void Initialize() => signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, lifetime);

    /// <summary>Seconds from the player's decision until the remnant begins to shine.</summary>
    public static float SecondsToIgnite(StructureTypeEnum remnant) => Ignition * SecondsOf(remnant);

    internal StarBirth StageOf(StarData star) => new(_newest.PartOf(star.StarUID, SecondsOf(star.SupernovaRemnantType)));

    private static float SecondsOf(StructureTypeEnum remnant) => remnant == StructureTypeEnum.BlackHole ? SecondsOfBlackHole : SecondsOfOthers;

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState != StarStateEnum.SupernovaRemnant || systems.ShownStar is not { SupernovaRemnantType: not StructureTypeEnum.None } star
            || star.StarUID != signal.GUID)
        {
            return;
        }

        _newest.Begin(star.StarUID);
        camera.InvokeSetCameraPosition(star.StarPosition + SolarSystemController.Beside, SecondsToMakeWay);
        waits.Start(() => Watch(star));
    }

    /// <summary>Ends early if the player leaves the system.</summary>
    private async Task Watch(StarData star)
    {
        var moment = lifetime.Part();
        limelight.Take(moment);
        holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Hud | PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels | PlayerHoldEnum.Gauge, moment);
        var end = time.Elapsed + SecondsOf(star.SupernovaRemnantType);
        await waits.Until(() => time.Elapsed >= end || systems.ShownStar != star, moment);
        moment.End();
    }
}
