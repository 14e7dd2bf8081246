namespace Quenvell.UI;

/// <summary>A picture of cosmic strings with particles on them.</summary>
public sealed class CosmicStringPortrait : Portrait
{
    private const int Riders = 4;
    private const float Pace = 0.09f;
    private const float Width = 1.6f;

    private static readonly ParticleTypeEnum[] Load =
        [ParticleTypeEnum.QuarkRed, ParticleTypeEnum.Nucleon, ParticleTypeEnum.QuarkGreen, ParticleTypeEnum.QuarkBlue];

    [Service] private readonly CosmicStringPainter _painter = null!;

    private readonly CosmicString[] _strings = [.. Enumerable.Range(-1, 3).Select(static side => new CosmicString(WayOf(side), new()))];

    public CosmicStringPortrait()
    {
        Distance = 64;
        Pitch = 14;
        Yaw = 0;
        FieldOfView = 24;
        Every = 3;
    }

    public override void Draw(Frame frame)
    {
        for (var i = 0; i < _strings.Length; i++)
        {
            _strings[i].Sway(frame.Clock);
            _painter.Draw(frame, _strings[i].Way, Width);
            for (var rider = 0; rider < Riders; rider++)
            {
                var part = (frame.Clock * Pace + (rider + i * 0.37f) / Riders) % 1;
                _painter.DrawRider(frame, _strings[i].Way, Load[(rider + i) % Load.Length], part, rider + i * Riders, Width);
            }
        }
    }

    /// <summary>The strings cross each other on their way through the picture.</summary>
    private static SplinePoint[] WayOf(int side) =>
    [
        new(new Vector3(-32, -6 + 2 * side, 0), new Vector4(1, 1, 0, 0)),
        new(new Vector3(-14, 5 - 4 * side, 4 * side), new Vector4(1, 1, 0, 0.25f + side)),
        new(new Vector3(0, 2 * side, -4 * side), new Vector4(1, 1, 0, 0.5f + side)),
        new(new Vector3(14, -5 + 4 * side, 4 * side), new Vector4(1, 1, 0, 0.75f + side)),
        new(new Vector3(32, 6 + 2 * side, 0), new Vector4(1, 1, 0, 1)),
    ];
}
