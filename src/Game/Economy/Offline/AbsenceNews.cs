namespace Quenvell.Game;

/// <summary>Tells the player what his absence has brought, in a window if it is worth one. Until then the HUD keeps it back.</summary>
public sealed class AbsenceNews(
    PlayerFreedom freedom, PlayerHolds holds, PlayerManager player, PlayerStorageManager storage, HudBalances balances, Waits waits, SignalBus signalBus,
    Lifetime lifetime)
{
    /// <summary>After that much a player wants to know what has happened, however little it is.</summary>
    private const int LongAbsence = 10 * TimeUtils.SecondsInMinute;

    public void Tell(OpenOfflineRewardsWindowSignal news)
    {
        if (!news.IsClaimed) balances.Withhold(news.Gains);
        waits.Start(() => TellWhenFree(news));
    }

    /// <summary>
    /// The player may not see the game yet, or read something else. Lessons are not interrupted.
    /// </summary>
    private async Task TellWhenFree(OpenOfflineRewardsWindowSignal news)
    {
        await waits.Until(() => freedom.SeesWorld && !holds.IsHeld(PlayerHoldEnum.Buttons), lifetime);
        if (freedom.IsUnled && IsWorthWindow(news))
        {
            signalBus.Fire(news);
            return;
        }

        balances.Release();
        signalBus.Fire(new UIFXPlayRewardSignal { Resources = news.Gains.Keys, Place = player.GetPlayerPosition() ?? default });
    }

    /// <summary>What one flight brings only flies into the wallet, unless something has become ready.</summary>
    private bool IsWorthWindow(OpenOfflineRewardsWindowSignal news) =>
        news.TimeAway >= LongAbsence || news.Ready.Count > 0 || news.GravityFieldOfflineTachyonResources > 0
        || news.Sources.Sum(CollectionUtils.Sum) >= storage.PlayerStorageCapacity;
}
