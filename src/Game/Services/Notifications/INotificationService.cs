namespace Quenvell.Game;

/// <summary>Whoever can reach the player later.</summary>
public interface INotificationService
{
    /// <summary>Takes the place of the one with the same number.</summary>
    void Schedule(ScheduledNotification notification);

    void Cancel(PushNotificationIdEnum id);
}

public sealed record ScheduledNotification(PushNotificationIdEnum Id, string Title, string Text, DateTimeOffset Time);
