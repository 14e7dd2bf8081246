namespace Quenvell.Game;

/// <summary>Lets the newest of several things appear gradually.</summary>
internal sealed class Newcomer(GameTime time)
{
    private string? _uid;
    private double _begin;

    public void Begin(string uid) => (_uid, _begin) = (uid, time.Elapsed);

    /// <summary>Returns how far a thing has appeared, from 0 to 1. All but the newest one are complete.</summary>
    public float PartOf(string uid, float seconds, float after = 0) =>
        uid == _uid ? Ease.Smooth.At(Math.Clamp((float)(time.Elapsed - _begin - after) / seconds, 0, 1)) : 1;
}
