namespace Quenvell.Game;

/// <summary>When something rare is to be seen, and where: each time near to what the player looks at, so that he has a chance to notice.</summary>
/// <param name="secondsApart">From one to the next.</param>
/// <param name="seconds">That it lasts.</param>
internal sealed class RareSight(float secondsApart, float seconds)
{
    /// <summary>Pictures may be rare as well.</summary>
    private const float SecondsToBegin = 2;

    private double _number = double.NaN;

    /// <summary>What the player looked at when it began.</summary>
    public Vector3 Middle { get; private set; }

    /// <summary>Makes it another one than the last.</summary>
    public int Own => (int)(_number % 1000) * 16;

    /// <summary>The part of it that has passed; nothing while there is none.</summary>
    public float? At(Frame frame)
    {
        var number = Math.Floor(frame.Time / secondsApart);
        var passed = (float)(frame.Time - number * secondsApart);
        if (number != _number)
        {
            if (passed > SecondsToBegin || new Ray(frame.View.Position, frame.View.Forward).AtHeight(0) is not { } middle) return null;
            (_number, Middle) = (number, middle);
        }

        return passed < seconds ? passed / seconds : null;
    }
}
