namespace Quenvell.Game;

/// <summary>
/// Shows a law of nature by moving the drawn particles around a place for some seconds, the nearest first. Their actual positions stay the same.
/// </summary>
public sealed class Demonstration
{
    private const float Radius = 190, FrontPerSecond = 120, Seconds = 2.6f;

    private const int JumpsPerSecond = 20;

    private DemonstrationEnum _law;
    private Vector3 _middle;
    private double _start = double.NegativeInfinity;

    public void Begin(DemonstrationEnum law, Vector3 middle, double time)
    {
        _law = law;
        _middle = middle.Flat();
        _start = time;
    }

    /// <param name="id">Must stay the same for a particle.</param>
    /// <param name="place">Actual position of the particle.</param>
    /// <returns>Offset of the drawn position, and additional size as a share of the usual one.</returns>
    public (Vector3 Aside, float Growth) At(int id, Vector3 place, double time)
    {
        var since = (float)(time - _start);
        if (since is < 0 or > Radius / FrontPerSecond + Seconds) return default;
        var away = (place - _middle).Flat();
        var distance = away.Length();
        var part = (since - distance / FrontPerSecond) / Seconds;
        if (distance > Radius || part is <= 0 or >= 1) return default;
        var force = MathF.Sin(part * MathF.PI);
        return _law switch
        {
            DemonstrationEnum.Energy => (Up(9 * force), 1.5f * force),
            DemonstrationEnum.Attraction => (away * (-0.45f * force), 0.2f * force),
            DemonstrationEnum.Disorder => (Towards(id) * (20 * force), 0),
            DemonstrationEnum.Uncertainty => (Towards(id + (int)(since * JumpsPerSecond)) * (4.5f * force), 0.3f * force),
            DemonstrationEnum.Waves => (Up(11 * force * (1 + MathF.Sin(distance * 0.16f - since * 8))), 0.3f * force),
            DemonstrationEnum.Gravity => (Turned(away, 1.1f * force) * (1 - 0.35f * force) - away, 0),
            DemonstrationEnum.Dance => (Towards(id + since * 2) * (9 * force) + Up(7 * force), 0.4f * force),
            _ => default,
        };
    }

    private static Vector3 Up(float height) => new(0, height, 0);

    /// <summary>Returns a direction. Those of successive numbers look random.</summary>
    private static Vector3 Towards(float number) => Bearing.At(number * Bearing.GoldenAngle);

    private static Vector3 Turned(Vector3 way, float angle) => Vector3.Transform(way, Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle));
}
