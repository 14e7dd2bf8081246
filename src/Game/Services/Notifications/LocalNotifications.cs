namespace Quenvell.Game;

/// <summary>
/// Stores reminders in a file on this machine. They are shown only while the game runs, so those that ask the player to come back are never shown.
/// </summary>
public sealed class LocalNotifications(
    HostFolders folders, TimeProvider clock, SignalBus signalBus, ILogger<LocalNotifications> logger)
    : INotificationService, IInitializable, ITickable, IDisposable
{
    private readonly SettingsFile _file = new(Path.Combine(folders.Settings, "notifications.json"), logger);
    private List<ScheduledNotification> _scheduled = [];
    private bool _isChanged;

    public IReadOnlyList<ScheduledNotification> Scheduled => _scheduled;

    public void Initialize()
    {
        _scheduled = _file.Read<List<ScheduledNotification>>() ?? [];

        // These reminders became due while the game was closed.
        _scheduled.RemoveAll(IsDue);
    }

    public void Schedule(ScheduledNotification notification)
    {
        _scheduled.RemoveAll(other => other.Id == notification.Id);
        _scheduled.Add(notification);
        _isChanged = true;
    }

    public void Cancel(PushNotificationIdEnum id) => _isChanged |= _scheduled.RemoveAll(notification => notification.Id == id) > 0;

    public void Tick()
    {
        TellNextDue();
        WriteChanges();
    }

    public void Dispose() => WriteChanges();

    private void TellNextDue()
    {
        foreach (var notification in _scheduled)
        {
            if (!IsDue(notification)) continue;
            Cancel(notification.Id);
            if (notification.Id == PushNotificationIdEnum.WatchAdsEvent)
                signalBus.Fire(new NotificationDueSignal { Title = notification.Title, Text = notification.Text });
            return;
        }
    }

    private void WriteChanges()
    {
        if (_isChanged) _file.Write(_scheduled);
        _isChanged = false;
    }

    private bool IsDue(ScheduledNotification notification) => notification.Time <= clock.GetUtcNow();
}
