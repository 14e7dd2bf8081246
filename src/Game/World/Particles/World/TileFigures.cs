using System.Runtime.InteropServices;

namespace Quenvell.Game.ECS;

/// <summary>Chooses the figures of a new tile and their places. Neighbouring tiles get different figures.</summary>
public sealed class TileFigures(World world, RecordsComponentData records)
{
    private const int MostFigures = 4;

    /// <summary>Distance between the places that are tried.</summary>
    private const float Grid = 5;

    /// <summary>Radius of the figures. If there is enough room, the first one on a tile is large.</summary>
    private const float Smallest = 7, Usual = 9.5f, Great = 17, Greatest = 25;

    /// <summary>Distance between a figure and its neighbours.</summary>
    private const float Gap = 2.5f;

    /// <summary>Lowest speed of the outermost particles in a figure.</summary>
    private const float Speed = 1.4f;

    /// <summary>Factor on the speed of electrons, which are lighter than quarks.</summary>
    private const float ElectronSpeed = 2.5f;

    private readonly Query _neighbours = world.Query<GameEntityComponentData, Transform, ProximityCircle>();
    private readonly List<(Vector3 Middle, float Room)> _places = [];
    private readonly List<Figure> _figures = [];

    /// <summary>Whether the layer has streams of particles. The layer of atoms has only figures.</summary>
    internal bool HasStreams => records.CurrentLayerType == LayerTypeEnum.QGP;

    /// <summary>Chooses the figures of a new tile.</summary>
    internal void Prepare(TileBufferElementData tile)
    {
        _figures.Clear();
        _places.Clear();
        var (width, height) = (tile.WidthBoundaries, tile.HeightBoundaries);
        if (!ParticleGroup.IsAtHome(new Vector3(width.X + width.Y, 0, height.X + height.Y) / 2)) return;
        for (var x = width.X + Grid; x < width.Y; x += Grid)
        {
            for (var z = height.X + Grid; z < height.Y; z += Grid)
            {
                var inside = Math.Min(Math.Min(x - width.X, width.Y - x), Math.Min(z - height.X, height.Y - z));
                if (inside >= Smallest) _places.Add((new Vector3(x, 0, z), Math.Min(inside, RoomAt(new Vector3(x, 0, z)))));
            }
        }

        while (_figures.Count < MostFigures && FindWidest() is { Room: >= Smallest } widest)
        {
            var figure = Choose(2 * tile.TilePosition.X + 3 * tile.TilePosition.Y + _figures.Count, widest.Middle, widest.Room);
            _figures.Add(figure);
            foreach (ref var place in CollectionsMarshal.AsSpan(_places))
                place.Room = Math.Min(place.Room, Vector3.Distance(place.Middle, figure.Middle) - figure.Reach - Gap);
        }
    }

    /// <summary>Returns the figure for a particle that appears at this place, or null if all figures of the tile are full.</summary>
    internal Figure? FindFree(Vector3 place)
    {
        Figure? nearest = null;
        var least = float.PositiveInfinity;
        foreach (var figure in _figures)
        {
            var distance = Vector3.Distance(figure.Middle, place) - figure.Reach;
            if (distance < least && !figure.IsFull) (nearest, least) = (figure, distance);
        }

        return nearest;
    }

    private (Vector3 Middle, float Room) FindWidest()
    {
        var widest = (Middle: default(Vector3), Room: 0f);
        foreach (var place in _places) if (place.Room > widest.Room) widest = place;
        return widest;
    }

    private Figure Choose(int number, Vector3 middle, float room)
    {
        var isGreat = _figures.Count == 0 && room > Great;
        var reach = Math.Min(room, isGreat ? Greatest : Usual);
        var turn = (Speed + SeededRandom.PartOf(number)) / reach * ((number & 2) - 1);
        if (records.CurrentLayerType == LayerTypeEnum.Atom) return new Figure(FigureEnum.Shells, middle, reach, turn * ElectronSpeed);
        return new Figure(isGreat ? FigureEnum.Galaxy : (FigureEnum)(number & 3), middle, reach, turn);
    }

    private float RoomAt(Vector3 place)
    {
        var room = HasStreams ? MathF.Abs(ParticleStream.At(place).Away) - ParticleStream.HalfWidth : float.PositiveInfinity;
        foreach (var archetype in _neighbours)
        {
            var places = archetype.Span<Transform>();
            var circles = archetype.Span<ProximityCircle>();
            for (var i = 0; i < places.Length; i++) room = Math.Min(room, Vector3.Distance(place, places[i].Position) - circles[i].Reach(places[i]));
        }

        return room - Gap;
    }
}
