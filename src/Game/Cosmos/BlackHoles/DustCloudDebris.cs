namespace Quenvell.Game;

/// <summary>The debris of swallowed stars, which falls into the black hole.</summary>
public sealed class DustCloudDebris(DustCloudDebrisPainter painter, GameTime time)
{
    /// <summary>Number of pieces from each star.</summary>
    private const int Count = 25;

    /// <summary>Largest distance from the star at which a piece begins to fall.</summary>
    private const float SpawnRadius = 900;

    /// <summary>Height at which the pieces begin. It only makes their way longer, since they fall in the plane of the hole.</summary>
    private const float Lowest = -350, Highest = -200;

    private const float Revolutions = 5;

    /// <summary>Seconds of the longest fall. The shortest one takes this share of them.</summary>
    private const float AnimationDuration = 5;

    private const float Shortest = 0.62f;

    private Vector3 _hole;
    private Vector3[] _stars = [];
    private double _begin;

    public void Throw(Vector3 hole, IEnumerable<Vector3> stars)
    {
        _hole = hole;
        _stars = [.. stars];
        _begin = time.Elapsed;
    }

    public void Draw(Frame frame) => Draw(frame, _hole, _stars, (float)(time.Elapsed - _begin));

    /// <param name="seconds">Seconds since the stars were swallowed.</param>
    public void Draw(Frame frame, Vector3 hole, Vector3[] stars, float seconds)
    {
        if (seconds > AnimationDuration) return;
        foreach (var star in stars)
        {
            for (var i = 0; i < Count; i++) Draw(frame, hole, star, i + (int)star.X, seconds);
        }
    }

    private void Draw(Frame frame, Vector3 hole, Vector3 star, int seed, float seconds)
    {
        var (sin, cos) = MathF.SinCos(SeededRandom.PartOf(seed + 300) * MathF.Tau);
        var away = SeededRandom.PartOf(seed) * SpawnRadius;
        var from = star + new Vector3(sin * away, float.Lerp(Lowest, Highest, SeededRandom.PartOf(seed + 500)), cos * away);
        var part = seconds / (AnimationDuration * float.Lerp(Shortest, 1, SeededRandom.PartOf(seed + 700)));
        if (part is > 0 and < 1) painter.Draw(frame, from, hole, Revolutions, part);
    }
}
