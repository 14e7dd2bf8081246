namespace Quenvell.Game;

/// <summary>
/// Stores reminders in a file on this machine. Each one calls back a player who is away, so those that become due while the game runs are dropped.
/// </summary>
public sealed class LocalNotifications(HostFolders folders, TimeProvider clock, ILogger<LocalNotifications> logger)
    : IInitializable, ITickable, IDisposable
{
    private readonly SettingsFile _file = new(Path.Combine(folders.Settings, "notifications.json"), logger);
    private List<ScheduledNotification> _scheduled = [];
    private bool _isChanged;

    public IReadOnlyList<ScheduledNotification> Scheduled => _scheduled;

    public void Initialize() => _scheduled = _file.Read<List<ScheduledNotification>>() ?? [];

    /// <summary>Schedules a notification and replaces one with the same id.</summary>
    public void Schedule(ScheduledNotification notification)
    {
        _scheduled.RemoveAll(other => other.Id == notification.Id);
        _scheduled.Add(notification);
        _isChanged = true;
    }

    public void Cancel(PushNotificationIdEnum id) => _isChanged |= _scheduled.RemoveAll(notification => notification.Id == id) > 0;

    public void Tick()
    {
        DropDue();
        WriteChanges();
    }

    public void Dispose() => WriteChanges();

    private void DropDue()
    {
        foreach (var notification in _scheduled)
        {
            if (notification.Time > clock.GetUtcNow()) continue;
            Cancel(notification.Id);
            return;
        }
    }

    private void WriteChanges()
    {
        if (_isChanged) _file.Write(_scheduled);
        _isChanged = false;
    }
}
