namespace Quenvell.Game;

/// <summary>
/// Decides when and where a rare event is visible. It always happens near the point that the camera looks at, so that the player can notice it.
/// </summary>
/// <param name="secondsApart">Seconds from the start of one event to the next.</param>
/// <param name="seconds">Duration of an event.</param>
internal sealed class RareSight(float secondsApart, float seconds)
{
    /// <summary>Seconds after which an event is skipped, if no frame was drawn earlier.</summary>
    private const float SecondsToBegin = 2;

    private double _number = double.NaN;

    /// <summary>The point that the camera looked at when the event began.</summary>
    public Vector3 Middle { get; private set; }

    /// <summary>A seed that makes each event look different.</summary>
    public int Own => (int)(_number % 1000) * 16;

    /// <summary>Elapsed share of the current event, or null if there is none.</summary>
    public float? At(Frame frame)
    {
        var number = Math.Floor(frame.Time / secondsApart);
        var passed = (float)(frame.Time - number * secondsApart);
        if (number != _number)
        {
            if (passed > SecondsToBegin || frame.View.FindMiddle() is not { } middle) return null;
            (_number, Middle) = (number, middle);
        }

        return passed < seconds ? passed / seconds : null;
    }
}
