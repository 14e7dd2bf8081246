namespace Quenvell.Game;

/// <summary>Draws the ships between the planets of a star. A camp has the one it came with; the more a town has grown, the more it sends to others.</summary>
public sealed class TrafficPainter(CivilizationMediator civilizations, TownStages stages, ShipPainter ships)
{
    /// <summary>How far a ship comes in a second, and how long it stays, both in ways.</summary>
    private const float Speed = 0.06f, Stay = 0.25f;

    /// <summary>How far apart the pieces of the light behind a ship are, in radii of its planet.</summary>
    private const float WakeStep = 0.04f;

    /// <summary>It rises so far above the planets, in distances from the star.</summary>
    private const float Height = 0.12f;

    private readonly List<(PlanetComponentData Planet, Vector3 Place)> _ports = [];

    /// <summary>Ships call at it in this picture.</summary>
    public void Add(in PlanetComponentData planet, Vector3 place)
    {
        if (planet.Planet.CurrentPlanetState == PlanetStateEnum.Production) _ports.Add((planet, place));
    }

    public void Draw(Frame frame)
    {
        for (var i = 0; i < _ports.Count; i++)
        {
            if (civilizations.GetDataFromSave(_ports[i].Planet.Planet.UID) is not { } town) continue;
            var fleet = Math.Min(1 + (int)stages.Find(TownStages.DeliveriesTo(town)), _ports.Count - 1);
            for (var ship = 1; ship <= fleet; ship++) DrawShip(frame, i, (i + ship) % _ports.Count, SeededRandom.Own(i * 7 + ship));
        }

        _ports.Clear();
    }

    /// <summary>There and back, around the star.</summary>
    private void DrawShip(Frame frame, int from, int to, float own)
    {
        var (centre, radius) = (_ports[from].Planet.Centre, _ports[from].Planet.PlanetRadius);
        var (start, end) = (_ports[from].Place - centre, _ports[to].Place - centre);
        var angle = MathF.Atan2(start.Z, start.X);
        var turn = MathF.IEEERemainder(MathF.Atan2(end.Z, end.X) - angle, MathF.Tau);
        var step = WakeStep * radius / new Vector2(turn * (start.Length() + end.Length()) / 2, end.Length() - start.Length()).Length();
        var trip = (frame.Clock * Speed * (0.8f + 0.4f * own) + 10 * own) % (2 * (1 + Stay));
        var (isBack, way) = (trip > 1 + Stay, trip % (1 + Stay));
        for (var piece = ShipPainter.Wake; piece >= 0; piece--)
        {
            if (way - piece * step is not (> 0 and < 1 and var done)) continue;
            var part = Ease.Smooth.At(isBack ? 1 - done : done);
            var (sin, cos) = MathF.SinCos(angle + turn * part);
            var away = float.Lerp(start.Length(), end.Length(), part);
            var place = centre + new Vector3(cos * away, MathF.Sin(MathF.PI * part) * Height * away, sin * away);
            ships.Draw(frame, place, piece, radius, 1);
        }
    }
}
