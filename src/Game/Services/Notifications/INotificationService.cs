namespace Quenvell.Game;

/// <summary>A service that reminds the player later.</summary>
public interface INotificationService
{
    /// <summary>Schedules a notification and replaces one with the same id.</summary>
    void Schedule(ScheduledNotification notification);

    void Cancel(PushNotificationIdEnum id);
}

public sealed record ScheduledNotification(PushNotificationIdEnum Id, string Title, string Text, DateTimeOffset Time);
