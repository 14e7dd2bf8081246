using System.Runtime.InteropServices;

namespace Quenvell.Game;

/// <summary>Finds the courses of cosmic strings in a layer. Like rivers, strings run between fields and buildings and join each other.</summary>
public sealed class StringCourses
{
    private const float CellSize = 8;

    /// <summary>Cost of a world unit along an existing string. Open ground costs from 1 to 1.8, which makes the courses wind and join.</summary>
    private const float CostOfString = 0.85f, Roughness = 0.8f, Hill = 45;

    /// <summary>Additional cost of crossing a field or a building.</summary>
    private const float CostOfField = 3, CostOfBuilding = 10;

    /// <summary>Free space around fields, with their gravitons, and around buildings.</summary>
    private const float FieldMargin = 9, BuildingMargin = 8;

    /// <summary>Strings don't join as close to the singularity as this, so that several arms reach it.</summary>
    private const float Mouth = 45;

    /// <summary>Farther away from the singularity, strings run straight towards it, since a search would take long there.</summary>
    private const float Farthest = 400;

    /// <summary>How often corners are smoothed.</summary>
    private const int Rounds = 8;

    private static readonly Vector2Int[] Steps =
    [
        .. from x in Enumerable.Range(-2, 5)
           from y in Enumerable.Range(-2, 5)
           where (x | y) % 2 != 0
           select new Vector2Int(x, y),
    ];

    /// <summary>Cost of a world unit in the cells that have been looked at so far.</summary>
    private readonly Dictionary<Vector2Int, float> _ground = [];

    private readonly Dictionary<Vector2Int, StringJoint> _joints = [];

    private int _fieldCount;

    /// <param name="end">The place where all strings end.</param>
    public StringCourses(Vector3 end, IEnumerable<StructureSiteSO> buildings)
    {
        _joints[CellAt(end)] = new StringJoint(null, 0, end, 0);
        foreach (var building in buildings) Avoid(building.Position, building.Radius + BuildingMargin, CostOfBuilding);
    }

    /// <param name="fields">All fields of the layer. New ones are at the end of the list.</param>
    public void Avoid(List<HotSpotData> fields)
    {
        for (; _fieldCount < fields.Count; _fieldCount++)
            Avoid(fields[_fieldCount].Place, fields[_fieldCount].Radius + FieldMargin, CostOfField);
    }

    /// <summary>Returns the places from the start to the joint with another string, or to the end of all strings.</summary>
    public (Vector3[] Course, StringJoint Joint) Find(Vector3 start)
    {
        var first = CellAt(start.AtMost(Farthest));
        var costs = new Dictionary<Vector2Int, float> { [first] = 0 };
        var before = new Dictionary<Vector2Int, Vector2Int>();
        var open = new PriorityQueue<(Vector2Int Cell, bool Joins), float>([((first, false), 0)]);
        while (open.TryDequeue(out var next, out _))
        {
            var (cell, joins) = next;
            if (joins) return (Smooth(start, cell, before), _joints[cell]);
            var cost = costs[cell];
            if (_joints.TryGetValue(cell, out var joint)) open.Enqueue((cell, true), cost + joint.Rest * CostOfString);
            foreach (var step in Steps)
            {
                var other = cell + step;
                var place = PlaceOf(other);
                var reached = cost + Vector3.Distance(PlaceOf(cell), place) * CostAt(other);
                if (reached >= costs.GetValueOrDefault(other, float.PositiveInfinity)) continue;
                (costs[other], before[other]) = (reached, cell);
                open.Enqueue((other, false), reached + place.Length() * CostOfString);
            }
        }

        throw new InvalidOperationException("The ground has no border, so each string finds an end.");
    }

    /// <summary>Lets further strings join this one, but not its lasso.</summary>
    /// <param name="joint">The end of the string's own path.</param>
    public void Add(CosmicString added, StringJoint joint)
    {
        var points = added.Own;
        var ahead = joint; // Strings join a little farther on than they meet, so that they don't turn sharply.
        for (var i = points.Length - 1; i >= 0 && points[i].Values.Y > 0; i--)
        {
            var from = points[i].Position;
            var length = Vector3.Distance(from, joint.Position);
            for (var way = 0f; way < length; way += CellSize / 2)
            {
                var place = Vector3.Lerp(joint.Position, from, way / length);
                if (place.Length() > Mouth) _joints.TryAdd(CellAt(place), ahead);
            }

            (ahead, joint) = (joint, new StringJoint(added, i, from, joint.Rest + length));
        }
    }

    private static Vector2Int CellAt(Vector3 place) => new((int)MathF.Round(place.X / CellSize), (int)MathF.Round(place.Z / CellSize));

    private static Vector3 PlaceOf(Vector2Int cell) => new(cell.X * CellSize, 0, cell.Y * CellSize);

    private float CostAt(Vector2Int cell)
    {
        ref var cost = ref CollectionsMarshal.GetValueRefOrAddDefault(_ground, cell, out _);
        if (cost < 1) cost += 1 + Roughness * Noise.At(cell.X * CellSize / Hill, cell.Y * CellSize / Hill);
        return cost;
    }

    private void Avoid(Vector3 middle, float radius, float cost)
    {
        var reach = (int)(radius / CellSize) + 1;
        for (var x = -reach; x <= reach; x++)
        {
            for (var y = -reach; y <= reach; y++)
            {
                var cell = CellAt(middle) + new Vector2Int(x, y);
                if (Vector3.Distance(PlaceOf(cell), middle.Flat()) < radius) _ground[cell] = 1 + cost;
            }
        }
    }

    private Vector3[] Smooth(Vector3 start, Vector2Int last, Dictionary<Vector2Int, Vector2Int> before)
    {
        var end = _joints[last].Position;
        var course = new List<Vector3> { end };
        while (before.TryGetValue(last, out var cell)) course.Add(PlaceOf(last = cell));
        course.Add(start);
        course.Reverse();
        for (var i = 0; i < course.Count; i++) course[i] = course[i] with { Y = float.Lerp(start.Y, end.Y, i / (course.Count - 1f)) };
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 1; i < course.Count - 1; i++) course[i] = (course[i - 1] + 2 * course[i] + course[i + 1]) / 4;
        }

        return [.. course];
    }
}
