namespace Corvamere.Engine;

/// <summary>
/// Gives the same values as <see cref="Noise"/>, but faster for many positions close to each other, because it remembers the corners of the last cell.
/// </summary>
public struct NoiseWalk
{
    private (int Column, int Row)? _cell;
    private Vector2 _lowLeft, _lowRight, _highLeft, _highRight;

    public float At(float x, float y)
    {
        var (left, low) = (MathF.Floor(x), MathF.Floor(y));
        Enter((int)left, (int)low);
        var (u, v) = (x - left, y - low);
        var lower = float.Lerp(Slope(_lowLeft, u, v), Slope(_lowRight, u - 1, v), Noise.Fade(u));
        var upper = float.Lerp(Slope(_highLeft, u, v - 1), Slope(_highRight, u - 1, v - 1), Noise.Fade(u));
        return Math.Clamp(0.5f + float.Lerp(lower, upper, Noise.Fade(v)) / MathF.Sqrt(2), 0, 1);
    }

    private void Enter(int column, int row)
    {
        if (_cell == (column, row)) return;
        _cell = (column, row);
        (_lowLeft, _lowRight) = (Direction(column, row), Direction(column + 1, row));
        (_highLeft, _highRight) = (Direction(column, row + 1), Direction(column + 1, row + 1));
    }

    private static Vector2 Direction(int column, int row)
    {
        var (sin, cos) = MathF.SinCos(Noise.Hash(column, row) * (MathF.Tau / uint.MaxValue));
        return new Vector2(cos, sin);
    }

    private static float Slope(Vector2 direction, float x, float y) => direction.X * x + direction.Y * y;
}
