namespace Quenvell.Screens;

/// <summary>Where the astronaut flies: the way the mouse drags, or by himself in wide turns.</summary>
internal sealed class Flight(IHost host, GameTime time)
{
    private const float Speed = 60;
    private const float FullDrag = 150;

    private Vector2? _dragFrom;
    private Vector2 _stick;
    private bool _isSteered;

    public Vector3 Place { get; private set; } = Ground(0, -13);

    public Vector3 Velocity { get; private set; }

    /// <summary>A point of the ground so far to the right and up as the camera sees it.</summary>
    public static Vector3 Ground(float right, float up) => new Vector3(right + up, 0, up - right) * MathF.Sqrt(0.5f);

    public void Tick()
    {
        foreach (ref readonly var input in host.Events) Take(input);
        var wish = _isSteered ? Ground(_stick.X, _stick.Y) : ByItself((float)time.Elapsed);
        Velocity = Vector3.Lerp(Velocity, wish * Speed, 0.06f);
        Place += Velocity * GameTime.TickSeconds;
    }

    private void Take(in InputEvent input)
    {
        if (input is { Kind: InputEventKind.PointerDown, Key: Key.MouseLeft }) (_dragFrom, _isSteered) = (input.Position, true);
        if (input is { Kind: InputEventKind.PointerUp, Key: Key.MouseLeft }) (_dragFrom, _stick) = (null, Vector2.Zero);
        if (input.Kind != InputEventKind.PointerMove || _dragFrom is not { } from) return;
        var drag = (input.Position - from) * new Vector2(1, -1) / FullDrag;
        _stick = drag / Math.Max(1, drag.Length());
    }

    /// <summary>Rests at first, then flies on and on.</summary>
    private static Vector3 ByItself(float seconds)
    {
        var start = Math.Clamp((seconds - 2.5f) / 1.5f, 0, 1);
        return Ground(MathF.Cos(seconds * 0.55f), MathF.Sin(seconds * 0.9f)) * start;
    }
}
