/*
 * Samples a distance function on a regular grid and builds a triangle mesh with one corner for
 * each cell that the surface crosses. Make runs the steps in a fixed order: Measure fills
 * _distances, PlaceCorners reads them to fill _places and _corners, and Connect needs both arrays
 * to write _indices. Finish then asks the function itself again, so the corners end up closer to
 * the surface than the grid alone allows.
 */
using System.Numerics;
using Corvamere.Engine;

namespace Corvamere.Bake;

/// <summary>Turns a solid that is given by distances into a smooth mesh.</summary>
internal sealed class SolidMesher
{
    private static readonly Vector3[] Axes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];

    /// <summary>
    /// Measure and the last loop of Make call this from several threads at once, so it must bear
    /// that.
    /// </summary>
    private readonly Func<Vector3, Surface> _solid;
    private readonly Vector3 _low;
    private readonly float _cell;
    private readonly int _width;
    private readonly int _height;
    private readonly int _depth;
    private readonly float[] _distances;
    /// <summary>
    /// For each cell, named by its lowest grid point, the position of its corner in _places, or -1
    /// where there is none.
    /// </summary>
    private readonly int[] _corners;
    private readonly List<Vector3> _places = [];
    private readonly List<ushort> _indices = [];

    private SolidMesher(Func<Vector3, Surface> solid, Vector3 low, Vector3 high, int cells)
    {
        (_solid, _low) = (solid, low);
        var size = high - low;
        // Cells are cubes, and the two extra points carry the grid past the high sides. A box of 2
        // by 1 by 1 with 4 cells gets a cell of 0.5 and 6 by 4 by 4 points, which span 2.5 by 1.5
        // by 1.5.
        _cell = MathF.Max(size.X, MathF.Max(size.Y, size.Z)) / cells;
        (_width, _height, _depth) = ((int)(size.X / _cell) + 2, (int)(size.Y / _cell) + 2, (int)(size.Z / _cell) + 2);
        _distances = new float[_width * _height * _depth];
        _corners = new int[_distances.Length];
    }

    /// <param name="solid">Counted in the modeller's own lengths.</param>
    /// <param name="low">One corner of the box around it.</param>
    /// <param name="high">The other corner.</param>
    /// <param name="cells">How finely the longest side is cut.</param>
    /// <param name="scale">Units of the world for one length of the model.</param>
    public static Mesh Make(Func<Vector3, Surface> solid, Vector3 low, Vector3 high, int cells, float scale = 7)
    {
        var mesher = new SolidMesher(solid, low, high, cells);
        mesher.Measure();
        mesher.PlaceCorners();
        mesher.Connect();
        // Square has already cut the indices to 16 bits, so beyond this count they may have
        // wrapped. The check must come before the mesh is built.
        if (mesher._places.Count > ushort.MaxValue) throw new InvalidOperationException($"{mesher._places.Count} corners are too many for one mesh.");
        var vertices = new MeshVertex[mesher._places.Count];
        Parallel.For(0, vertices.Length, i => vertices[i] = mesher.Finish(mesher._places[i], scale));
        return new Mesh(vertices, [.. mesher._indices]);
    }

    private void Measure() => Parallel.For(0, _depth, z =>
    {
        for (var y = 0; y < _height; y++)
        {
            for (var x = 0; x < _width; x++) _distances[Index(x, y, z)] = _solid(_low + new Vector3(x, y, z) * _cell).Distance;
        }
    });

    /// <summary>Each cell that the surface runs through gets one corner, in the middle of where it cuts the cell's edges.</summary>
    private void PlaceCorners()
    {
        Array.Fill(_corners, -1);
        for (var z = 0; z < _depth - 1; z++)
        {
            for (var y = 0; y < _height - 1; y++)
            {
                for (var x = 0; x < _width - 1; x++)
                {
                    if (MiddleOfCuts(x, y, z) is not { } place) continue;
                    _corners[Index(x, y, z)] = _places.Count;
                    _places.Add(_low + (new Vector3(x, y, z) + place) * _cell);
                }
            }
        }
    }

    private Vector3? MiddleOfCuts(int x, int y, int z)
    {
        var (sum, count) = (Vector3.Zero, 0);
        for (var edge = 0; edge < 12; edge++)
        {
            var axis = edge / 4;
            // Edges 0 to 3 run along X, 4 to 7 along Y and 8 to 11 along Z, and the low two bits
            // choose the start. Edge 6 runs from (1, 0, 0) to (1, 1, 0).
            var from = Axes[(axis + 1) % 3] * (edge & 1) + Axes[(axis + 2) % 3] * (edge >> 1 & 1);
            var (a, b) = (At(x, y, z, from), At(x, y, z, from + Axes[axis]));
            if (a < 0 == b < 0) continue;
            // Takes the distance as linear along the edge: a = -1 and b = 3 give a cut at 0.25.
            // The signs differ here, so a - b can't be 0.
            sum += from + Axes[axis] * (a / (a - b));
            count++;
        }

        return count == 0 ? null : sum / count;
    }

    /// <summary>Where an edge of the grid enters or leaves the solid, the four cells around it share a square.</summary>
    private void Connect()
    {
        // The loops start at 1 because a square reaches back to the cells at -1. The box must
        // therefore leave room around the solid, or the mesh stays open there.
        for (var z = 1; z < _depth - 1; z++)
        {
            for (var y = 1; y < _height - 1; y++)
            {
                for (var x = 1; x < _width - 1; x++)
                {
                    var inside = _distances[Index(x, y, z)] < 0;
                    if (inside != _distances[Index(x + 1, y, z)] < 0) Square(inside, Index(x, y, z), Index(x, y - 1, z), Index(x, y - 1, z - 1), Index(x, y, z - 1));
                    if (inside != _distances[Index(x, y + 1, z)] < 0) Square(inside, Index(x, y, z), Index(x, y, z - 1), Index(x - 1, y, z - 1), Index(x - 1, y, z));
                    if (inside != _distances[Index(x, y, z + 1)] < 0) Square(inside, Index(x, y, z), Index(x - 1, y, z), Index(x - 1, y - 1, z), Index(x, y - 1, z));
                }
            }
        }
    }

    private void Square(bool leaves, int a, int b, int c, int d)
    {
        if (_corners[a] < 0 || _corners[b] < 0 || _corners[c] < 0 || _corners[d] < 0) return;
        // The order a, b, c, d makes the triangles face along the axis, which is outwards when the
        // edge leaves the solid. Swapping b and d turns them round for an edge that enters it.
        if (!leaves) (b, d) = (d, b);
        foreach (var cell in (int[])[a, b, c, a, c, d]) _indices.Add((ushort)_corners[cell]);
    }

    /// <summary>Pulls a corner onto the true surface and notes what that is like.</summary>
    private MeshVertex Finish(Vector3 place, float scale)
    {
        var normal = Vector3.UnitY;
        // Three measurements but only two moves, so that the normal belongs to the final place.
        // One move covers at most 0.9 of a cell.
        for (var i = 0; i < 3; i++)
        {
            var slope = new Vector3(Slope(place, Vector3.UnitX), Slope(place, Vector3.UnitY), Slope(place, Vector3.UnitZ));
            if (slope.Length() > 1e-7f) normal = Vector3.Normalize(slope);
            if (i < 2) place -= normal * Math.Clamp(_solid(place).Distance, -_cell, _cell) * 0.9f;
        }

        var open = 0f;
        // Probes the space above the surface at 0.047, 0.128, 0.263 and 0.452. Over open ground
        // each distance equals its step and adds a quarter; a wall nearby makes it add less.
        for (var i = 1; i <= 4; i++)
        {
            var away = 0.027f * i * i + 0.02f;
            open += Math.Clamp(_solid(place + normal * away).Distance / away, 0, 1) / 4;
        }

        var surface = _solid(place);
        return new MeshVertex(place * scale, normal, new Vector2(open, surface.Gloss), Pack(surface.Colour, surface.Glow));
    }

    private float Slope(Vector3 place, Vector3 axis) => _solid(place + axis * _cell * 0.4f).Distance - _solid(place - axis * _cell * 0.4f).Distance;

    private static uint Pack(Vector3 colour, float glow)
    {
        // Red lies in the lowest byte and glow in the highest. Fractions are cut off, so 0.5
        // becomes 127.
        return Part(colour.X) | Part(colour.Y) << 8 | Part(colour.Z) << 16 | Part(glow) << 24;

        static uint Part(float value) => (uint)Math.Clamp(value * 255, 0, 255);
    }

    private float At(int x, int y, int z, Vector3 offset) => _distances[Index(x + (int)offset.X, y + (int)offset.Y, z + (int)offset.Z)];

    private int Index(int x, int y, int z) => x + _width * (y + _height * z);
}
