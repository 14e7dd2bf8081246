namespace Quenvell.UI;

/// <summary>A picture out of the compendium with a word of the guide's, for a few seconds. Whoever closes it before its end has not seen it.</summary>
public sealed class AdPlaceholderController : SceneComponent
{
    [Content] private readonly PagePictures _portraits = null!;
    [Content] private readonly Image _picture = null!;
    [Content] private readonly Label _subject = null!;
    [Content] private readonly Label _message = null!;
    [Content] private readonly Label _timeText = null!;
    [Content] private readonly RingGauge _progress = null!;
    [Content] private readonly Button _closeButton = null!;

    private readonly TaskCompletionSource<bool> _end = new();

    private GuideTopicsSO _topics = null!;
    private CompendiumSO _compendium = null!;
    private SeededRandom _random = null!;
    private TimeProvider _clock = null!;
    private double _seconds;
    private long _start;

    private double Left => Math.Max(0, _seconds - _clock.GetElapsedTime(_start).TotalSeconds);

    public void Init(GuideTopicsSO topics, CompendiumSO compendium, SeededRandom random, TimeProvider clock) =>
        (_topics, _compendium, _random, _clock) = (topics, compendium, random, clock);

    /// <summary>True once all of it was watched.</summary>
    public Task<bool> Play(double seconds)
    {
        (_seconds, _start) = (seconds, _clock.GetTimestamp());
        var topic = _random.Pick(_topics.Topics.FindAll(static topic => topic.CompendiumType != CompendiumTypeEnum.None));
        var subject = topic.Words[0];
        _picture.Sprite = _portraits.PictureOf(_compendium.Find(topic.CompendiumType)!);
        (_subject.Text, _message.Text) = ($"{char.ToUpperInvariant(subject[0])}{subject[1..]}", topic.Answer);
        ShowTime();
        return _end.Task;
    }

    protected override void Created() => _closeButton.Clicked += () => _end.TrySetResult(false);

    /// <summary>Game time rests meanwhile.</summary>
    protected override void Updated()
    {
        ShowTime();
        if (Left <= 0) _end.TrySetResult(true);
    }

    protected override void Destroyed() => _end.TrySetResult(false);

    private void ShowTime()
    {
        _progress.Value = (float)(1 - Left / _seconds);
        _timeText.Text = $"{Math.Ceiling(Left)}";
    }
}
