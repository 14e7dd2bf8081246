namespace Quenvell.Game;

/// <summary>Draws a swarm of neutrinos that flies below the ground from time to time and lights it.</summary>
public sealed class NeutrinoPainter(RenderAssets assets)
{
    private const int Count = 190;
    private const float SecondsApart = 70;
    private const float Seconds = 11;

    /// <summary>Lengths of the whole flight, of the swarm, and of the trail behind each neutrino.</summary>
    private const float Way = 560, Length = 210, Trail = 14;

    private const float HalfWidth = 30;
    private const float Bend = 30;
    private const float Depth = -9;

    /// <summary>Greatest distance between the flight and the middle of the picture.</summary>
    private const float Aside = 35;

    private static readonly Vector3 Gold = new(1.0f, 0.50f, 0.14f), Blue = new(0.06f, 0.38f, 1.1f);

    private readonly Material _trail = assets.Material("Space/Dust");
    private readonly RareSight _sight = new(SecondsApart, Seconds);

    public void Draw(Frame frame, GroundLights lights)
    {
        if (_sight.At(frame) is not { } part) return;
        var own = _sight.Own;
        var (sin, cos) = MathF.SinCos(SeededRandom.PartOf(own) * MathF.Tau);
        var (ahead, side) = (new Vector3(cos, 0, sin), new Vector3(-sin, 0, cos));
        var start = _sight.Middle + side * (Aside * (2 * SeededRandom.PartOf(own + 1) - 1)) - ahead * ((Way - Length) / 2);
        var trails = frame.Instances(_trail);
        for (var i = 0; i < Count; i++)
        {
            var behind = SeededRandom.PartOf(i);
            var aside = 2 * SeededRandom.PartOf(i + 1000) - 1;
            var way = Way * part - Length * behind;
            var apart = HalfWidth * aside * MathF.Sqrt(behind) * (1 + 0.3f * MathF.Sin(way * 0.05f + i));
            var (place, before) = (At(way, apart), At(way - Trail, apart));
            if (!frame.View.Sees(place, Trail)) continue;
            var colour = Vector3.Lerp(Gold, Blue, Math.Min(1, behind + Math.Abs(aside) * 0.5f));
            trails.Add(Instance.Strand(place, before, 0.15f + 0.3f * SeededRandom.PartOf(i + 2000), colour, Blue, 0.35f));
        }

        lights.Add(new GroundLamp(At(Way * part - Length * 0.2f, 0).Flat(), 45, Blue * 0.4f));

        Vector3 At(float way, float apart) => (start + ahead * way + side * (apart + Bend * MathF.Sin(way * 0.019f))) with { Y = Depth };
    }
}
