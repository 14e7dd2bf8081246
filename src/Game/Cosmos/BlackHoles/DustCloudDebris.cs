namespace Quenvell.Game;

/// <summary>The debris of swallowed stars, which falls into the black hole.</summary>
public sealed class DustCloudDebris(DustCloudDebrisPainter painter, GameTime time)
{
    private const int Count = 25;
    private const float SpawnRadius = 900;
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

    public void Draw(Frame frame)
    {
        var seconds = (float)(time.Elapsed - _begin);
        if (seconds > AnimationDuration) return;
        foreach (var star in _stars)
        {
            for (var i = 0; i < Count; i++) Draw(frame, star, i + (int)star.X, seconds);
        }
    }

    private void Draw(Frame frame, Vector3 star, int seed, float seconds)
    {
        var (sin, cos) = MathF.SinCos(SeededRandom.PartOf(seed + 300) * MathF.Tau);
        var from = star + new Vector3(sin, 0, cos) * SeededRandom.PartOf(seed) * SpawnRadius / 2;
        var part = seconds / (AnimationDuration * float.Lerp(Shortest, 1, SeededRandom.PartOf(seed + 700)));
        if (part is > 0 and < 1) painter.Draw(frame, from, _hole, Revolutions, part);
    }
}
