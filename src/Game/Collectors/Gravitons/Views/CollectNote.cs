namespace Quenvell.UI;

/// <summary>Tells when the player gets the content of a field. If the field has a graviton, they get it from that.</summary>
public sealed class CollectNote : WidgetComponent<Label>
{
    private const int NoGraviton = -1, FullGraviton = -2;

    [Service] private readonly GravitonMediator _gravitons = null!;
    [Service] private readonly GravitonCycle _cycle = null!;

    private int? _shown;

    public void Show(string field)
    {
        var seconds = _gravitons.GetGravitonOn(field) is not { } graviton ? NoGraviton
            : graviton.CountStored() >= graviton.StorageCapacity ? FullGraviton
            : Round(_cycle.SecondsLeft(graviton));
        if (seconds == _shown) return;
        _shown = seconds;
        Widget.Text = seconds switch
        {
            NoGraviton => "to collect",
            FullGraviton => "its graviton is full",
            _ => $"via your graviton in {TimeUtils.ToLength(seconds)}",
        };
    }

    /// <summary>Rounds up to whole minutes from one minute on, since the label has no room for seconds.</summary>
    private static int Round(int seconds) =>
        seconds < TimeUtils.SecondsInMinute ? seconds : (seconds + TimeUtils.SecondsInMinute - 1) / TimeUtils.SecondsInMinute * TimeUtils.SecondsInMinute;
}
