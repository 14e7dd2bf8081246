namespace Quenvell.UI;

/// <summary>
/// A call from the guide about a topic of the compendium. After a few seconds the player can take the reward, or continue to read. Closing the call earlier
/// brings no reward.
/// </summary>
public sealed class AdPlaceholderController : SceneComponent
{
    [Content] private readonly PagePictures _portraits = null!;
    [Content] private readonly GuidePortrait _guide = null!;
    [Content] private readonly Image _picture = null!;
    [Content] private readonly Label _subject = null!;
    [Content] private readonly Label _message = null!;
    [Content] private readonly RingGauge _progress = null!;
    [Content] private readonly ResourceIcon _present = null!;
    [Content] private readonly Label _presentName = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _closeButton = null!;
    [Content] private readonly Button _takeButton = null!;

    private readonly TaskCompletionSource<bool> _end = new();

    [Service] private readonly CompendiumSO _compendium = null!;
    [Service] private readonly TimeProvider _clock = null!;
    [Service] private readonly Templates _templates = null!;

    private double _seconds;
    private long _start;

    private double Heard => _clock.GetElapsedTime(_start).TotalSeconds / _seconds;

    /// <summary>Returns true if the player has taken the reward.</summary>
    public Task<bool> Play(GuideTopic topic, double seconds, AdPresent? present)
    {
        _seconds = seconds;
        _start = _clock.GetTimestamp();
        _picture.Sprite = _portraits.PictureOf(_compendium.Find(topic.CompendiumType)!);
        _subject.Text = topic.Title;
        _message.Text = topic.Answer;
        if (present is not null) Announce(present);
        _guide.IsTalking = true;
        return _end.Task;
    }

    protected override void Created()
    {
        _closeButton.Clicked += () => _end.TrySetResult(false);
        _takeButton.Clicked += () => _end.TrySetResult(true);
    }

    /// <summary>The call uses the system clock, since game time is paused.</summary>
    protected override void Updated()
    {
        _progress.Value = (float)Heard;
        if (Heard < 1 || _takeButton.Active) return;
        _closeButton.Active = false;
        _takeButton.Active = true;
        _note.Text = "Your present is here";
    }

    protected override void Destroyed() => _end.TrySetResult(false);

    private void Announce(AdPresent present)
    {
        _presentName.Text = present.Name;
        _present.Resource = present.Resource;
        if (present.Portrait.Length == 0) return;
        _present.Widget.Sprite = null;
        _templates.Create<Portrait>(present.Portrait, _present.Object);
    }
}
