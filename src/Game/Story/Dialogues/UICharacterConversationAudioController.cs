/*
 * Draws clip indexes at random from a list of those not yet played in this round. The speech
 * window asks for a clip with each new line or question and stops it when the player hurries on;
 * the mute signal stops playback and blocks further clips.
 */
namespace Quenvell.UI;

/// <summary>Plays a random voice clip for each of the guide's lines. Every clip is played once before any is repeated.</summary>
public sealed class UICharacterConversationAudioController : SceneComponent
{
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly AudioLibrary _library = null!;
    [Service] private readonly SeededRandom _random = null!;

    private readonly List<int> _unplayed = [];
    private AudioSource _source = null!;

    public bool IsMute { get; private set; }

    public void PlayRandomClip()
    {
        var clips = _library.Get(_source.Clip).Files.Count;
        if (IsMute || clips == 0) return;
        if (_unplayed.Count == 0) _unplayed.AddRange(Enumerable.Range(0, clips));
        var clip = _random.Pick(_unplayed);
        _unplayed.Remove(clip);
        // The new round leaves out the clip just drawn, so it can't play twice in a row: after
        // clip 1 of 3, the list holds 0 and 2. With a single clip the list stays empty, and the
        // next call refills it above.
        if (_unplayed.Count == 0) _unplayed.AddRange(Enumerable.Range(0, clips).Where(other => other != clip));
        _source.Play(clip);
    }

    public void StopPlayback() => _source.Stop();

    protected override void Created()
    {
        _source = Object.Get<AudioSource>()!;
        _signalBus.Subscribe<UICharacterConversationAudioSignal>(OnMute, Object.Lifetime);
    }

    private void OnMute(UICharacterConversationAudioSignal signal)
    {
        IsMute = signal.IsMute;
        StopPlayback();
    }
}
