namespace Quenvell.Play;

/// <summary>Holds the stick in one direction: 0 degrees is up on the screen, 90 is right.</summary>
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
