namespace Quenvell.UI;

/// <summary>How long a machine still works. While it rests there is nothing to see.</summary>
public sealed class ProductionDiegetic : SceneComponent
{
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Gauge _sliderImage = null!;

    private TimeManager _timeManager = null!;
    private string _uid = "";

    /// <summary>The timer that runs while it works.</summary>
    public CompletedActionTypeEnum Timer { get; set; }

    public void Init(TimeManager timeManager) => _timeManager = timeManager;

    protected override void Started()
    {
        _uid = $"{Object.GetInParents<StructureView>()?.Structure}";
        _timeText.Show(_uid, Timer);
    }

    protected override void Updated()
    {
        var isRunning = _timeManager.RequestTimestampEnd(_uid, Timer) >= 0;
        _timeText.Object.Active = _sliderImage.Active = isRunning;
        if (isRunning) _sliderImage.Value = (float)_timeManager.RequestCurrentDurationRatio(_uid, Timer);
    }
}
