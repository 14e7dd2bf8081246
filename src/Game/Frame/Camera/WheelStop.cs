namespace Quenvell.Game;

/// <summary>
/// Notices when the player turns the wheel on although the camera can't go any further. One quick turn always ends at the limit. Only what follows after a
/// pause, or after a while, counts.
/// </summary>
internal sealed class WheelStop(GameTime time)
{
    private const double Pause = 0.25, FirmSeconds = 0.4, SecondsToForget = 2;

    private const float Notches = 2;

    private double _firmUntil;
    private double _turnedAt;
    private float _turned;

    /// <summary>Returns whether the player has turned far enough to go on. Call it for every turn of the wheel.</summary>
    public bool Give(float notches, bool isAtLimit)
    {
        var rest = time.Elapsed - _turnedAt;
        _turnedAt = time.Elapsed;
        if (!isAtLimit) _firmUntil = time.Elapsed + FirmSeconds;
        else if (rest >= Pause) _firmUntil = Math.Min(_firmUntil, time.Elapsed);
        if (time.Elapsed < _firmUntil || rest > SecondsToForget || notches * _turned < 0) _turned = 0;
        if (time.Elapsed < _firmUntil) return false;
        _turned += notches;
        if (MathF.Abs(_turned) < Notches) return false;
        _turned = 0;
        return true;
    }
}
