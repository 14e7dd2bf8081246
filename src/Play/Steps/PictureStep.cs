namespace Quenvell.Play;

internal sealed class PictureStep(string name) : IPlayStep
{
    private int _tick;

    public bool IsDone(Playthrough play)
    {
        if (_tick == 0) play.TakePicture(name);

        // The picture is taken of the next frame, and a frame may hold several ticks.
        return _tick++ > 6;
    }
}
