namespace Corvamere.Engine;

/// <summary>
/// A smooth curve through points. Positions on it are given as fractions of its length, so that equal steps cover equal distances. Setting the points again is
/// cheap, and allocates nothing if their number stays the same.
/// </summary>
public sealed class Spline
{
    private const int StepsPerPiece = 8;

    private SplinePoint[] _points = [];
    private Vector3[] _tangents = [];
    private float[] _lengths = [0];

    public Spline()
    {
    }

    public Spline(ReadOnlySpan<SplinePoint> points) => Set(points);

    public ReadOnlySpan<SplinePoint> Points => _points;

    public float Length => _lengths[^1];

    public void Set(ReadOnlySpan<SplinePoint> points)
    {
        if (points.Length < 2) throw new ArgumentException("A way needs two points.", nameof(points));
        if (points.Length != _points.Length)
        {
            _points = new SplinePoint[points.Length];
            _tangents = new Vector3[points.Length];
            _lengths = new float[(points.Length - 1) * StepsPerPiece + 1];
        }

        points.CopyTo(_points);
        for (var i = 0; i < _points.Length; i++) _tangents[i] = Tangent(i);
        Measure();
    }

    public Vector3 Position(float fraction)
    {
        var (piece, part) = Find(fraction);
        return Position(piece, part);
    }

    /// <summary>Returns the direction towards the end, with a length of 1, or zero if all points are at the same place.</summary>
    public Vector3 Direction(float fraction)
    {
        var (piece, part) = Find(fraction);
        var step = Math.Clamp(part, 0.01f, 0.99f);
        return (Position(piece, step + 0.01f) - Position(piece, step - 0.01f)).Direction();
    }

    /// <summary>Returns the interpolated <see cref="SplinePoint.Values"/>.</summary>
    public Vector4 Values(float fraction)
    {
        var (piece, part) = Find(fraction);
        return Vector4.Lerp(_points[piece].Values, _points[piece + 1].Values, part);
    }

    /// <summary>Returns the direction of the curve at a point, per unit of distance between the neighbouring points.</summary>
    private Vector3 Tangent(int index)
    {
        var before = _points[Math.Max(0, index - 1)].Position;
        var here = _points[index].Position;
        var after = _points[Math.Min(_points.Length - 1, index + 1)].Position;
        var distance = Vector3.Distance(before, here) + Vector3.Distance(here, after);
        return distance > 0 ? (after - before) / distance : Vector3.Zero;
    }

    private void Measure()
    {
        var last = _points[0].Position;
        for (var i = 1; i < _lengths.Length; i++)
        {
            var next = Position((i - 1) / StepsPerPiece, ((i - 1) % StepsPerPiece + 1) / (float)StepsPerPiece);
            _lengths[i] = _lengths[i - 1] + Vector3.Distance(last, next);
            last = next;
        }
    }

    private (int Piece, float Part) Find(float fraction)
    {
        var length = Math.Clamp(fraction, 0, 1) * Length;
        var found = Array.BinarySearch(_lengths, length);
        var step = Math.Clamp(found < 0 ? ~found - 1 : found, 0, _lengths.Length - 2);
        var size = _lengths[step + 1] - _lengths[step];
        var within = size > 0 ? (length - _lengths[step]) / size : 0;
        return (step / StepsPerPiece, (step % StepsPerPiece + within) / StepsPerPiece);
    }

    private Vector3 Position(int piece, float t)
    {
        var from = _points[piece].Position;
        var to = _points[piece + 1].Position;
        var distance = Vector3.Distance(from, to);
        var turned = 1 - t;
        return from * (1 + 2 * t) * turned * turned + to * (3 - 2 * t) * t * t
            + (_tangents[piece] * turned - _tangents[piece + 1] * t) * (distance * t * turned);
    }
}
