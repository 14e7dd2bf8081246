namespace Quenvell.Play;

internal sealed class PictureStep(string name) : IPlayStep
{
    private int _tick;

    public bool IsDone(Playthrough play)
    {
        if (_tick == 0) play.TakePicture(name);

        // The picture shows the next frame, which can be several ticks away.
        return _tick++ > 6;
    }
}
