namespace Quenvell.Game;

/// <summary>The trace of a moving object. The plasma parts and glows there, then closes again.</summary>
public sealed class PlasmaWake
{
    private const int Places = 8;
    private const float Spacing = 7;
    private const float SecondsToClose = 2.4f;
    private const float Push = 4.5f;
    private const float Heat = 0.32f;
    private const float FullSpeed = 60;

    private readonly Vector4[] _shown = new Vector4[Places];
    private readonly (Vector3 Place, float Strength, float Age)[] _left = new (Vector3, float, float)[Places - 1];
    private (Vector3 Place, float Strength) _before;
    private (Vector3 Place, float Strength) _now;
    private int _next;

    /// <summary>Must be called once per tick with the place of the moving object.</summary>
    public void Tick(Vector3 place, float seconds)
    {
        _before = _now;
        var speed = seconds > 0 ? Vector3.Distance(place, _now.Place) / seconds : 0;
        _now = (place, float.Lerp(_now.Strength, Math.Min(1, speed / FullSpeed), 0.12f));
        for (var i = 0; i < _left.Length; i++) _left[i].Age += seconds;
        if (Vector3.Distance(place, _left[(_next + _left.Length - 1) % _left.Length].Place) < Spacing) return;
        _left[_next] = (place, _now.Strength, 0);
        _next = (_next + 1) % _left.Length;
    }

    /// <summary>Removes the trace, for example after a jump to another place.</summary>
    public void Clear(Vector3 place)
    {
        Array.Fill(_left, (place, 0, SecondsToClose));
        _before = _now = (place, 0);
    }

    internal ReadOnlySpan<Vector4> At(float part)
    {
        var place = Vector3.Lerp(_before.Place, _now.Place, part);
        _shown[0] = Stir(place, float.Lerp(_before.Strength, _now.Strength, part));
        for (var i = 0; i < _left.Length; i++)
        {
            var (left, strength, age) = _left[i];
            // Fades in as the object moves on, so that the ground doesn't jump.
            var open = Math.Clamp(age / 0.2f, 0, 1) * Math.Clamp(1 - age / SecondsToClose, 0, 1);
            _shown[i + 1] = Stir(left, strength * open * 0.55f);
        }

        return _shown;
    }

    private static Vector4 Stir(Vector3 place, float strength) => new(place.X, place.Z, Push * strength, Heat * strength);
}
