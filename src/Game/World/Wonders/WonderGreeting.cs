namespace Quenvell.Game;

/// <summary>
/// Answers a visit to a wonder with light and a chord, and sends free particles nearby towards the pilot. The first visit brings many more of them.
/// </summary>
public sealed class WonderGreeting(
    WavePainter waves, AudioMixer mixer, AudioLibrary library, SlipstreamSystem slipstream, WonderVisits visits, GameTime time)
{
    private const float Seconds = 3, Brightness = 0.30f;

    /// <summary>Distance up to which particles are sent, as a share of the wonder's size.</summary>
    private const float Call = 1.2f, FirstCall = 2;

    private const double SecondsOfCall = 1.6, SecondsOfFirstCall = 3.5;

    private readonly AudioClip _chord = library.Get("WonderAnswer");
    private Wonder? _wonder;
    private double _start;

    public event Action<Wonder>? Begun;

    public void Begin(Wonder wonder)
    {
        _wonder = wonder;
        _start = time.Elapsed;
        mixer.Start(_chord, take: (int)wonder.Kind);
        var isNew = !visits.Has(wonder);
        slipstream.Call(wonder.Looks.Size * (isNew ? FirstCall : Call), isNew ? SecondsOfFirstCall : SecondsOfCall);
        Begun?.Invoke(wonder);
    }

    public void Draw(Frame frame)
    {
        if (_wonder is { Looks: var looks })
            waves.Draw(frame, _wonder.Above, looks.Size * 3, looks.Light, Brightness, (float)(frame.Time - _start) / Seconds);
    }
}
