namespace Quenvell.Game;

/// <summary>Calls the player back when a longer absence would bring nothing more.</summary>
internal sealed class OfflineReminder(UpgradesManager upgrades, SignalBus signalBus) : IInitializable
{
    /// <summary>Added to the longest absence, since the player has only just arrived and will play for a while.</summary>
    private const float HoursOfPlay = 0.25f;

    public void Initialize() => signalBus.Fire(new PushNotificationSignal
    {
        Title = "Offline Resource Storage Full!",
        Text = "You've reached the maximum offline collection time. Enter now to gather your resources and don't lose progress!",
        Hours = upgrades.GetUpgradeValue(UpgradeTypeEnum.OfflineTimeInMinutes) / 60 + HoursOfPlay,
        Id = PushNotificationIdEnum.OfflineLimitsReached,
    });
}
