namespace Quenvell.Game;

/// <summary>Answers who comes upon a sight in the deep, with light and a chord.</summary>
public sealed class WonderGreeting(WavePainter waves, AudioMixer mixer, AudioLibrary library, GameTime time)
{
    private const float Seconds = 3, Brightness = 0.30f;

    private readonly AudioClip _chord = library.Get("WonderAnswer");
    private Wonder? _wonder;
    private double _start;

    public void Begin(Wonder wonder)
    {
        (_wonder, _start) = (wonder, time.Elapsed);
        mixer.Start(_chord, take: (int)wonder.Kind);
    }

    public void Draw(Frame frame)
    {
        if (_wonder is { Looks: var looks })
            waves.Draw(frame, _wonder.Above, looks.Size * 3, looks.Light, Brightness, (float)(frame.Time - _start) / Seconds);
    }
}
