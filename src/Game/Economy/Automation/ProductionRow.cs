namespace Quenvell.UI;

/// <summary>Shows the yield of a producer's cycle and its progress. A press opens the details of the resource.</summary>
public sealed class ProductionRow : SceneComponent
{
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly Panel _amount = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Gauge _progress = null!;
    [Content] private readonly Label _waitText = null!;

    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly Styles _styles = null!;

    private (string Uid, CompletedActionTypeEnum Kind) _cycle;
    private double? _end;

    private double? End => _timers.GetTimeDataByGUIDAndCompletedActionType(_cycle.Uid, _cycle.Kind)?.TimestampEnd;

    /// <summary>Called when the next cycle has started, or waits because it can't be paid.</summary>
    public Action? Completed { get; set; }

    /// <param name="amount">Negative if the cycle uses the resource.</param>
    /// <param name="cycle">The kind of the cycle's timer.</param>
    public void Show(ResourceTypeEnum resource, double amount, string producerUid, CompletedActionTypeEnum cycle)
    {
        var look = amount < 0 ? "next.cost" : "next";
        _styles.Apply(_amount, look);
        _styles.Apply(_amount.Find("Text")!, $"{look}.text");
        Object.Get<IconTextBox>()!.Show(resource, NumberUtils.ToShortScale(Math.Abs(amount)));
        _nameText.Text = ResourceTexts.NameOf(resource);
        _cycle = (producerUid, cycle);
        _end = End;
        _timeText.Show(producerUid, cycle);
        Updated();
    }

    /// <summary>If there is no timer, the producer waits until it can pay for the next cycle.</summary>
    protected override void Updated()
    {
        var progress = (float)_timers.RequestCurrentDurationRatio(_cycle.Uid, _cycle.Kind);
        _progress.Value = Math.Max(0, progress);
        _waitText.Active = progress < 0;
        _progress.Active = progress >= 0;
        _timeText.Widget.Alpha = progress < 0 ? 0 : 1;
        if (End == _end) return;
        _end = End;
        Completed?.Invoke();
    }
}
