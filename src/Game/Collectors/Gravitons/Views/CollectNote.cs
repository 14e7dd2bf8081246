namespace Quenvell.UI;

/// <summary>Tells when the player gets the content of a field. If a cosmic string brings it home, they wait for the next beat of its graviton.</summary>
public sealed class CollectNote : WidgetComponent<Label>
{
    [Service] private readonly GravitonMediator _gravitons = null!;
    [Service] private readonly GravitonCycle _cycle = null!;

    private int? _shown;

    public void Show(string field)
    {
        var seconds = _gravitons.GetGravitonOn(field) is { HasConveyorBelt: true } graviton ? Round(_cycle.SecondsLeft(graviton)) : 0;
        if (seconds == _shown) return;
        _shown = seconds;
        Widget.Text = seconds == 0 ? "to collect" : $"via your graviton in {TimeUtils.ToLength(seconds)}";
    }

    /// <summary>Rounds up to whole minutes from one minute on, since the label has no room for seconds.</summary>
    private static int Round(int seconds) =>
        seconds < TimeUtils.SecondsInMinute ? seconds : (seconds + TimeUtils.SecondsInMinute - 1) / TimeUtils.SecondsInMinute * TimeUtils.SecondsInMinute;
}
