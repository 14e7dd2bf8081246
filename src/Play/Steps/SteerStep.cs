namespace Quenvell.Play;

/// <summary>Holds the stick: 0 degrees is up the screen, 90 to the right.</summary>
internal sealed class SteerStep(double degrees, double seconds) : IPlayStep
{
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play)
    {
        var turn = (float)double.DegreesToRadians(degrees);
        play.Steer(_left > 0 ? new Vector2(MathF.Sin(turn), MathF.Cos(turn)) : Vector2.Zero);
        return _left-- <= 0;
    }
}
