namespace Quenvell.UI;

/// <summary>
/// Players claim several rewards in a quick rhythm. For a moment after a claim, a press is still meant for a reward, so it must not start a journey.
/// </summary>
public sealed class ClaimRhythm(GameTime time)
{
    private const double SecondsToRest = 1.2;

    private double _claimedAt = double.NegativeInfinity;

    public bool IsOn => time.Elapsed - _claimedAt < SecondsToRest;

    public void Begin() => _claimedAt = time.Elapsed;
}
