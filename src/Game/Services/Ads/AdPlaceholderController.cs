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
    private double _ticks;
    private int _tick;

    public void Init(GuideTopicsSO topics, CompendiumSO compendium, SeededRandom random) => (_topics, _compendium, _random) = (topics, compendium, random);

    /// <summary>True once all of it was watched.</summary>
    public Task<bool> Play(double seconds)
    {
        _ticks = seconds * GameTime.TicksPerSecond;
        ShowTime();
        return _end.Task;
    }

    protected override void Created() => _closeButton.Clicked += () => _end.TrySetResult(false);

    /// <summary>By now the portraits below it are made.</summary>
    protected override void Started()
    {
        var topic = _random.Pick(_topics.Topics.FindAll(static topic => topic.CompendiumType != CompendiumTypeEnum.None));
        var page = _compendium.Find(topic.CompendiumType)!;
        (_picture.Sprite, _subject.Text, _message.Text) = (_portraits.PictureOf(page), page.Title, topic.Answer);
    }

    /// <summary>Counts ticks, since game time rests.</summary>
    protected override void Updated()
    {
        _tick++;
        ShowTime();
        if (_tick >= _ticks) _end.TrySetResult(true);
    }

    protected override void Destroyed() => _end.TrySetResult(false);

    private void ShowTime()
    {
        _progress.Value = (float)(_tick / _ticks);
        _timeText.Text = $"{Math.Ceiling(Math.Max(0, _ticks - _tick) / GameTime.TicksPerSecond)}";
    }
}
