using System.Text.Json;

namespace Quenvell.Game;

/// <summary>
/// Notes the reminders in a file of this machine. The game can only tell of them while it runs; then a call to come back is no news any more.
/// </summary>
public sealed class LocalNotifications(HostFolders folders, TimeProvider clock, SignalBus signalBus, ILogger<LocalNotifications> logger) : INotificationService, IInitializable, ITickable
{
    private readonly string _file = Path.Combine(folders.Settings, "notifications.json");
    private List<ScheduledNotification> _scheduled = [];

    public IReadOnlyList<ScheduledNotification> Scheduled => _scheduled;

    public void Initialize()
    {
        try
        {
            if (File.Exists(_file)) _scheduled = JsonSerializer.Deserialize<List<ScheduledNotification>>(File.ReadAllText(_file)) ?? [];
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("The reminders can't be read, and begin anew: {Reason}", exception.Message);
        }

        // Nobody was there to see these.
        _scheduled.RemoveAll(IsDue);
    }

    public void Schedule(ScheduledNotification notification)
    {
        _scheduled.RemoveAll(other => other.Id == notification.Id);
        _scheduled.Add(notification);
        Save();
    }

    public void Cancel(PushNotificationIdEnum id)
    {
        if (_scheduled.RemoveAll(notification => notification.Id == id) > 0) Save();
    }

    public void Tick()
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

    private bool IsDue(ScheduledNotification notification) => notification.Time <= clock.GetUtcNow();

    private void Save()
    {
        try
        {
            File.WriteAllText(_file, JsonSerializer.Serialize(_scheduled));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("The reminders can't be kept: {Reason}", exception.Message);
        }
    }
}
