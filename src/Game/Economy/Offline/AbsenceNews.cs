namespace Quenvell.Game;

/// <summary>Tells the player what their absence has brought, in a window if that is worth one. Until then the HUD shows the old balances.</summary>
public sealed class AbsenceNews(
    PlayerFreedom freedom, PlayerHolds holds, PlayerManager player, PlayerStorageManager storage, HudBalances balances, Waits waits, SignalBus signalBus,
    Lifetime lifetime)
{
    /// <summary>In seconds. After a longer absence the player always wants to know what has happened, however little it is.</summary>
    private const int LongAbsence = 10 * TimeUtils.SecondsInMinute;

    public void Tell(OpenOfflineRewardsWindowSignal news)
    {
        if (!news.IsClaimed) balances.Withhold(news.Gains);
        waits.Start(() => TellWhenFree(news));
    }

    /// <summary>Waits until the player sees the world and nothing else holds them. A lesson isn't interrupted by the window.</summary>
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

    /// <summary>What a single flight could bring just flies into the wallet, unless something has become ready.</summary>
    private bool IsWorthWindow(OpenOfflineRewardsWindowSignal news) =>
        news.TimeAway >= LongAbsence || news.Ready.Count > 0 || news.GravityFieldOfflineTachyonResources > 0
        || news.Sources.Sum(CollectionUtils.Sum) >= storage.PlayerStorageCapacity;
}
