namespace Quenvell.Game;

/// <summary>Draws the ships between the planets of a star. A camp has a single ship, and larger towns have more.</summary>
public sealed class TrafficPainter(CivilizationMediator civilizations, TownStages stages, ShipPainter ships)
{
    /// <summary>Speed of a ship in trips per second, and length of its stay relative to the duration of a trip.</summary>
    private const float Speed = 0.06f, Stay = 0.25f;

    /// <summary>Distance between the pieces of a ship's trail, in radii of its planet.</summary>
    private const float WakeStep = 0.04f;

    /// <summary>Greatest height of a ship above the planets, relative to its distance from the star.</summary>
    private const float Height = 0.12f;

    private readonly List<(PlanetComponentData Planet, Vector3 Place)> _ports = [];

    /// <summary>Adds a planet to which ships fly in this frame. Planets that are still being built are ignored.</summary>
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
            for (var ship = 1; ship <= fleet; ship++) DrawShip(frame, i, (i + ship) % _ports.Count, SeededRandom.PartOf(i * 7 + ship));
        }

        _ports.Clear();
    }

    /// <summary>Draws a ship on its way to another planet and back, around the star.</summary>
    private void DrawShip(Frame frame, int from, int to, float own)
    {
        var (centre, radius) = (_ports[from].Planet.Centre, _ports[from].Planet.PlanetRadius);
        var (start, end) = (_ports[from].Place - centre, _ports[to].Place - centre);
        var angle = Bearing.Of(start);
        var turn = MathF.IEEERemainder(Bearing.Of(end) - angle, MathF.Tau);
        var step = WakeStep * radius / new Vector2(turn * (start.Length() + end.Length()) / 2, end.Length() - start.Length()).Length();
        var trip = (frame.Clock * Speed * (0.8f + 0.4f * own) + 10 * own) % (2 * (1 + Stay));
        var isBack = trip > 1 + Stay;
        var way = trip % (1 + Stay);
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
