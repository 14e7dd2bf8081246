/*
 * Turns three signals into triumphs: a star is lit, a star has ended, a black hole has grown. Each
 * handler looks the black hole up again and stays silent if there is none.
 */
namespace Quenvell.Game;

/// <summary>
/// Celebrates the last star that the player lights around a black hole, and announces that it can grow. Celebrates its growth and tells the player what they
/// gain from now on.
/// </summary>
public sealed class BlackHoleNews(BlackHoleMediator blackHoles, BlackHoleUpgrades growth, StarMediator stars, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, lifetime);
        signalBus.Subscribe<BlackHoleProgressSignal>(OnStarEnded, lifetime);
        signalBus.Subscribe<UpgradeBlackHoleStateAfterUpgrade>(OnGrown, lifetime);
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState != StarStateEnum.Build || stars.GetDataFromSave(signal.GUID)?.BlackHoleUID is not { } uid) return;
        // Compares for equality, so that only the star that completes the number is celebrated. If
        // 6 are needed, the sixth fires and the seventh does not.
        if (blackHoles.GetDataFromSave(uid) is not { } blackHole || growth.IsGrown(blackHole) || stars.CountAround(blackHole) != growth.StarsNeeded) return;
        signalBus.Fire(new TriumphSignal("BLACK HOLE", $"All {growth.StarsNeeded} stars around it are lit", "It can grow once they have ended"));
    }

    private void OnStarEnded()
    {
        // BlackHoleManager raises Progress on the same signal and must handle it first, or the
        // star that has just ended is not counted here.
        if (blackHoles.GetCurrentBlackHole() is { } blackHole && growth.HasEnoughStars(blackHole))
            signalBus.Fire(new TriumphSignal("BLACK HOLE", "It has seen enough stars", growth.TellNext(blackHole)));
    }

    private void OnGrown(UpgradeBlackHoleStateAfterUpgrade signal)
    {
        if (blackHoles.GetDataFromSave(signal.UID) is not { } blackHole) return;
        var title = signal.State == BlackHoleStateEnum.CentralBlackHole ? "Now the centre of it all" : "Now supermassive";
        // After the first of two steps the black hole is not fully grown yet, so the gain is the
        // new star sites.
        var gain = growth.IsGrown(blackHole) ? growth.TellGain(blackHole) : "New star sites have opened around it";
        // The signal carries the state already reached, while rewards belong to the state in which
        // the step began: SupermassiveBlackHole minus 1 gives BlackHole.
        signalBus.Fire(new TriumphSignal("BLACK HOLE", title, gain) { Reward = growth.GetReward(signal.State - 1) });
    }
}
