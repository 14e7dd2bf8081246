namespace Quenvell.Game;

/// <summary>A small simulation of a flat fluid on a grid. The border cells never move, and moving through the fluid leaves dye behind.</summary>
internal sealed class Fluid
{
    public const int Size = 28;

    private const int SolverIterations = 16;
    private const float Fading = 0.985f;

    private readonly float[] _pressure = new float[Size * Size];
    private readonly float[] _divergence = new float[Size * Size];
    private Vector2[] _velocity = new Vector2[Size * Size];
    private Vector2[] _nextVelocity = new Vector2[Size * Size];
    private Vector3[] _dye = new Vector3[Size * Size];
    private Vector3[] _nextDye = new Vector3[Size * Size];

    public Vector3 DyeAt(int x, int y) => _dye[x + Size * y];

    /// <param name="at">Position of the stirring object in cells.</param>
    /// <param name="push">Its movement in cells per step.</param>
    /// <param name="colour">Colour of the dye that it leaves.</param>
    public void Step(Vector2 at, Vector2 push, Vector3 colour)
    {
        Stir(at, push, colour);
        Advect();
        KeepVolume();
    }

    private static void Inside(Action<int, int, int> act)
    {
        for (var y = 1; y < Size - 1; y++)
        {
            for (var x = 1; x < Size - 1; x++) act(x, y, x + Size * y);
        }
    }

    private void Stir(Vector2 at, Vector2 push, Vector3 colour) => Inside((x, y, cell) =>
    {
        var strength = MathF.Exp(-Vector2.DistanceSquared(at, new Vector2(x, y)) / 3);
        _velocity[cell] += push * strength;
        _dye[cell] += colour * (0.3f * strength);
    });

    /// <summary>Moves velocity and dye along with the flow.</summary>
    private void Advect()
    {
        Inside((x, y, cell) =>
        {
            var from = Vector2.Clamp(new Vector2(x, y) - _velocity[cell], Vector2.Zero, new Vector2(Size - 1.001f));
            var (left, low) = ((int)from.X, (int)from.Y);
            var across = from.X - left;
            var up = from.Y - low;
            var corner = left + Size * low;
            _nextVelocity[cell] = Vector2.Lerp(
                Vector2.Lerp(_velocity[corner], _velocity[corner + 1], across),
                Vector2.Lerp(_velocity[corner + Size], _velocity[corner + Size + 1], across), up) * Fading;
            _nextDye[cell] = Vector3.Lerp(
                Vector3.Lerp(_dye[corner], _dye[corner + 1], across), Vector3.Lerp(_dye[corner + Size], _dye[corner + Size + 1], across), up) * Fading;
        });
        (_velocity, _nextVelocity, _dye, _nextDye) = (_nextVelocity, _velocity, _nextDye, _dye);
    }

    /// <summary>Removes the parts of the flow that would compress or thin out the fluid.</summary>
    private void KeepVolume()
    {
        Inside((_, _, cell) => _divergence[cell] = (_velocity[cell + 1].X - _velocity[cell - 1].X + _velocity[cell + Size].Y - _velocity[cell - Size].Y) / 2);
        Array.Clear(_pressure);
        for (var i = 0; i < SolverIterations; i++)
        {
            Inside((_, _, cell) =>
                _pressure[cell] = (_pressure[cell - 1] + _pressure[cell + 1] + _pressure[cell - Size] + _pressure[cell + Size] - _divergence[cell]) / 4);
        }

        Inside((_, _, cell) => _velocity[cell] -= new Vector2(_pressure[cell + 1] - _pressure[cell - 1], _pressure[cell + Size] - _pressure[cell - Size]) / 2);
    }
}
