namespace Quenvell.Game;

/// <summary>Reminds the player of something in so many hours, in place of what had the same number.</summary>
public sealed class PushNotificationSignal
{
    public string Title = "";

    public string Text = "";

    public double Hours;

    public PushNotificationIdEnum Id;
}

/// <summary>A reminder is due, and the player is there to see it.</summary>
public sealed class NotificationDueSignal
{
    public string Title = "";

    public string Text = "";
}
