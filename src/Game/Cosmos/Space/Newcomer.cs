namespace Quenvell.Game;

/// <summary>Lets the newest of several things come into its own little by little, as it is seen.</summary>
internal sealed class Newcomer(GameTime time)
{
    private string? _uid;
    private double _begin;

    public void Begin(string uid) => (_uid, _begin) = (uid, time.Elapsed);

    /// <summary>From 0 to 1 in so many seconds. All others are there already.</summary>
    public float PartOf(string uid, float seconds, float after = 0) =>
        uid == _uid ? Ease.Smooth.At(Math.Clamp((float)(time.Elapsed - _begin - after) / seconds, 0, 1)) : 1;
}
