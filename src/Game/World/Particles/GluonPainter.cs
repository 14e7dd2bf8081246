namespace Quenvell.Game;

/// <summary>Draws the gluons between neighbouring quarks of different colours. They fade in and out as the quarks drift.</summary>
internal sealed class GluonPainter(Material material)
{
    private const float Shortest = 5;
    private const float Longest = 17;
    private const float HalfWidth = 1.4f;
    private const double SecondsBetweenSearches = 0.5;

    private readonly List<(int From, int To)> _links = [];
    private readonly Dictionary<(int X, int Z), int> _cells = [];
    private int[] _next = [];
    private int[] _indexOf = [];
    private double _searchAt;

    public void Draw(Frame frame, ReadOnlySpan<DrawnParticle> particles, ReadOnlySpan<Vector3> places, ParticlePainter painter)
    {
        Index(particles);
        if (frame.Time >= _searchAt || frame.Time < _searchAt - SecondsBetweenSearches)
        {
            _searchAt = frame.Time + SecondsBetweenSearches;
            Search(particles, places, painter);
        }

        var strands = frame.Instances(material);
        foreach (var (from, to) in _links)
        {
            var (a, b) = (IndexOf(from), IndexOf(to));
            if (a < 0 || b < 0 || particles[a].Kind == particles[b].Kind) continue;
            var length = Vector3.Distance(places[a], places[b]);
            var strength = Math.Clamp(Math.Min(Longest - length, length - Shortest) / 1.5f, 0, 1);
            if (strength <= 0) continue;
            var start = painter.ColourOf(particles[a].Kind, places[a]);
            var end = painter.ColourOf(particles[b].Kind, places[b]);
            strands.Add(Instance.Strand(places[a], places[b], HalfWidth, start, end, 0.85f * strength * particles[a].Brightness, from));
        }
    }

    private int IndexOf(int id) => id < _indexOf.Length ? _indexOf[id] - 1 : -1;

    private void Index(ReadOnlySpan<DrawnParticle> particles)
    {
        Array.Clear(_indexOf);
        for (var i = 0; i < particles.Length; i++)
        {
            var id = particles[i].Id;
            if (id >= _indexOf.Length) Array.Resize(ref _indexOf, id * 2 + 64);
            _indexOf[id] = i + 1;
        }
    }

    /// <summary>Links pairs of particles that would both choose each other. No particle has more than one link.</summary>
    private void Search(ReadOnlySpan<DrawnParticle> particles, ReadOnlySpan<Vector3> places, ParticlePainter painter)
    {
        _links.Clear();
        _cells.Clear();
        if (_next.Length < particles.Length) _next = new int[particles.Length * 2];
        for (var i = 0; i < particles.Length; i++)
        {
            if (!painter.HasGluons(particles[i].Kind)) continue;
            var cell = CellOf(places[i]);
            _next[i] = _cells.TryGetValue(cell, out var other) ? other : -1;
            _cells[cell] = i;
        }

        for (var i = 0; i < particles.Length; i++)
        {
            if (!painter.HasGluons(particles[i].Kind)) continue;
            var partner = Partner(i, particles, places);
            if (partner > i && Partner(partner, particles, places) == i) _links.Add((particles[i].Id, particles[partner].Id));
        }
    }

    /// <summary>Returns the neighbour with the lowest id, or -1. A choice by distance would change too often.</summary>
    private int Partner(int of, ReadOnlySpan<DrawnParticle> particles, ReadOnlySpan<Vector3> places)
    {
        var (x, z) = CellOf(places[of]);
        var best = -1;
        for (var cell = 0; cell < 9; cell++)
        {
            if (!_cells.TryGetValue((x + cell % 3 - 1, z + cell / 3 - 1), out var i)) continue;
            for (; i >= 0; i = _next[i])
            {
                if (particles[i].Kind == particles[of].Kind || (best >= 0 && particles[i].Id >= particles[best].Id)) continue;
                if (Vector3.Distance(places[i], places[of]) is > Shortest and < Longest) best = i;
            }
        }

        return best;
    }

    private static (int X, int Z) CellOf(Vector3 place) => ((int)MathF.Floor(place.X / Longest), (int)MathF.Floor(place.Z / Longest));
}
