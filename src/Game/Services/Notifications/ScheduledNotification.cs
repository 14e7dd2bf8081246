namespace Quenvell.Game;

public sealed record ScheduledNotification(PushNotificationIdEnum Id, string Title, string Text, DateTimeOffset Time);
