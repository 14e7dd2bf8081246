namespace Quenvell.Game;

/// <summary>What a town does when it gets what it asked for: it builds what that lets it build, and celebrates.</summary>
internal sealed class TownFeast(GameTime time)
{
    private const float SecondsToBuild = 2.5f;

    private string? _uid;
    private float _growthBefore;
    private double _begin;

    /// <summary>The town has become more than it was, and has rockets for that.</summary>
    public bool IsGreat { get; private set; }

    private bool IsBuilding => time.Elapsed - _begin < SecondsToBuild;

    /// <param name="uid">The people.</param>
    /// <param name="growthBefore">How far the town was before. It goes on from where it is seen to be.</param>
    /// <param name="isGreat">It has reached its next stage.</param>
    /// <param name="after">Seconds until then.</param>
    public void Begin(string uid, float growthBefore, bool isGreat, float after = 0)
    {
        IsGreat = isGreat;
        _growthBefore = uid == _uid && IsBuilding ? GrowthOf(uid, growthBefore) : growthBefore;
        (_uid, _begin) = (uid, time.Elapsed + after);
    }

    /// <summary>Since it began. Nothing for all other towns.</summary>
    public float? SecondsAt(string uid) => uid == _uid ? (float)(time.Elapsed - _begin) : null;

    /// <summary>How much of the town is seen, of all that it has grown to.</summary>
    public float GrowthOf(string uid, float growth) =>
        uid == _uid ? float.Lerp(_growthBefore, growth, Ease.Smooth.At(Math.Clamp((float)(time.Elapsed - _begin) / SecondsToBuild, 0, 1))) : growth;
}
