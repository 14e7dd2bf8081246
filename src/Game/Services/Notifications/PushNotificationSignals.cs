namespace Quenvell.Game;

/// <summary>Schedules a reminder in this many hours. It replaces one with the same id.</summary>
public sealed class PushNotificationSignal
{
    public string Title = "";

    public string Text = "";

    public double Hours;

    public PushNotificationIdEnum Id;
}
