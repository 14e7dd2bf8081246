namespace Quenvell.Game;

/// <summary>Times the animation in which a core becomes a remnant.</summary>
public sealed class RemnantBirth(SpaceMediator space, GameTime time, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public const float SecondsOfBlackHole = 5.6f;

    private const float SecondsOfOthers = 5;

    private readonly Newcomer _newest = new(time);

    public void Initialize() => signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, lifetime);

    /// <summary>Seconds from the player's decision until the remnant begins to shine.</summary>
    public static float SecondsToIgnite(StructureTypeEnum remnant) => StarBirth.Ignition * SecondsOf(remnant);

    /// <summary>Returns the brightness of the whole picture while a black hole appears. The usual one is 1. It is darkest just before the flash.</summary>
    public static float Exposure(float seconds)
    {
        var ignition = SecondsToIgnite(StructureTypeEnum.BlackHole);
        return seconds < ignition ? 1 - 0.5f * MathF.Pow(seconds / ignition, 4) : 1 + 2.5f * MathF.Exp((ignition - seconds) * 7);
    }

    internal StarBirth StageOf(StarData star) =>
        new(Math.Min(1, _newest.SecondsOf(star.StarUID) / SecondsOf(star.SupernovaRemnantType) ?? 1));

    private static float SecondsOf(StructureTypeEnum remnant) => remnant == StructureTypeEnum.BlackHole ? SecondsOfBlackHole : SecondsOfOthers;

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.SupernovaRemnant && space.ShownStar is { SupernovaRemnantType: not StructureTypeEnum.None } star
            && star.StarUID == signal.GUID)
        {
            _newest.Begin(star.StarUID);
        }
    }
}
