namespace Quenvell.UI;

/// <summary>Shows what a town says, and the name of a stage that it has just reached. It says one thing at a time.</summary>
public sealed class TownSpeech : SceneComponent
{
    /// <summary>Seconds in which the player sees a new stage before the people speak of it.</summary>
    public const float SecondsOfPride = 2.6f;

    /// <summary>The words cover a part of the planet, so they disappear after this time.</summary>
    private const float SecondsToRead = 4;

    [Content] private readonly SpeechBubble _words = null!;
    [Content] private readonly Label _risen = null!;

    [Service] private readonly Waits _waits = null!;
    [Service] private readonly Tweens _tweens = null!;

    private Lifetime _speech = new();
    private Lifetime _pride = new();
    private bool _isNews;

    /// <summary>Ends what the town says or was about to say.</summary>
    public void Stop()
    {
        _speech.End();
        _words.Object.Active = _isNews = false;
    }

    /// <summary>Shows the words for a while, and ends all earlier ones. While the town speaks of a new stage, it says nothing else.</summary>
    /// <param name="after">Seconds until the town says it.</param>
    /// <param name="isNews">Whether the words are about a stage that the town has just reached.</param>
    public void Say(string words, float after = 0, bool isNews = false)
    {
        if (_isNews && !isNews) return;
        Stop();
        _isNews = isNews;
        _speech = WhileEnabled.Part();
        _waits.Start(() => Speak(words, after, _speech));
    }

    /// <summary>Shows the name of the new stage above the town for a while.</summary>
    public void ShowRisen(string stage)
    {
        _pride.End(); // The town may have grown by two stages at once.
        _pride = WhileEnabled.Part();
        _risen.Text = stage;
        _risen.Active = true;
        _tweens.Value(0.3f, 1, 0.5, size => _risen.Scale = new Vector3(size), _pride).Eased(Ease.BackOut);
        _tweens.Value(1, 0, 0.5, alpha => _risen.Alpha = alpha, _pride).After(SecondsOfPride).WhenDone(() => _risen.Active = false);
    }

    protected override void Disabled()
    {
        Stop();
        _risen.Active = false;
    }

    private async Task Speak(string words, float after, Lifetime speech)
    {
        if (after > 0) await _waits.Seconds(after, speech);
        _words.Show(words, isPlayer: false);
        _words.Object.Active = true;
        await _waits.Seconds(SecondsToRead, speech);
        Stop();
    }
}
