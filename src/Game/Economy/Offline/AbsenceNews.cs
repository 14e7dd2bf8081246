namespace Quenvell.Game;

/// <summary>Tells the player what their absence has brought, in a window if that is worth one. Until then the HUD shows the old balances.</summary>
public sealed class AbsenceNews(
    PlayerFreedom freedom, PlayerHolds holds, WindowsModel windows, PlayerFlight flight, PlayerManager player, PlayerStorageManager storage,
    LatestReport latest, Waits waits, SignalBus signalBus, Lifetime lifetime)
{
    /// <summary>In seconds. After a longer absence the player always wants to know what has happened, however little it is.</summary>
    private const int LongAbsence = 10 * TimeUtils.SecondsInMinute;

    public void Tell(AbsenceReport news)
    {
        // The game may be closed before the player sees the report. One that they are looking at keeps its offer until then.
        if (IsWorthWindow(news) && windows.GetWindow(WindowTypeEnum.OfflineRewardsWindow) is not { IsOpen: true }) latest.Keep(news);
        waits.Start(() => TellWhenFree(news));
    }

    /// <summary>After a restart of the game, the report is as the player left it: open, or behind its button.</summary>
    public void GoOn()
    {
        if (latest.TakeEarlier() is not { } report) return;
        if (report.Data.IsClaimed) signalBus.Fire(new ReportLeftSignal(report));
        else Tell(report);
    }

    /// <summary>
    /// Tells the remaining news as soon as the player has closed the window in which they look at one. If they have gone on to something else, the news waits
    /// behind its button instead, so that it doesn't interrupt what they begin there.
    /// </summary>
    public void TellRest(AbsenceReport news)
    {
        var window = windows.Top;
        waits.Start(async () =>
        {
            await waits.Until(() => window is { IsOpen: false } || freedom.SeesWorld, lifetime);
            if (windows.Top is null && !flight.IsMoving) Tell(news);
            else signalBus.Fire(new ReportLeftSignal(news));
        });
    }

    /// <summary>
    /// Waits until the player sees the world and nothing else holds them. A lesson or a flight isn't interrupted by the window. During a lesson, the report
    /// waits behind its button.
    /// </summary>
    private async Task TellWhenFree(AbsenceReport news)
    {
        await waits.Until(() => freedom.SeesWorld && !holds.IsHeld(PlayerHoldEnum.Buttons) && !flight.IsMoving, lifetime);
        var isWorthWindow = IsWorthWindow(news);
        if (isWorthWindow) latest.Keep(news);
        if (freedom.IsUnled && isWorthWindow)
        {
            signalBus.Fire(new OpenOfflineRewardsWindowSignal(news));
            return;
        }

        signalBus.Fire(new UIFXPlayRewardSignal { Resources = news.Gains.Keys, Place = player.GetPlayerPosition() ?? default });
        if (!isWorthWindow) return;
        news.Data.IsClaimed = true;
        latest.Save(news);
        signalBus.Fire(new ReportLeftSignal(news));
    }

    /// <summary>
    /// After a short absence, what a single flight could bring just flies into the wallet, unless something has become ready. So does everything while a report
    /// about an earlier absence still waits.
    /// </summary>
    private bool IsWorthWindow(AbsenceReport news) =>
        news.Data.TimeAway >= LongAbsence || news.Ready.Count > 0
        || (!latest.HasOther(news) && news.Paid.Sum(CollectionUtils.Sum) >= storage.PlayerStorageCapacity);
}
