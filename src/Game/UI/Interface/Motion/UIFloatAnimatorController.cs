namespace Quenvell.UI;

/// <summary>Makes its widget drift slowly around its place.</summary>
public sealed class UIFloatAnimatorController : SceneComponent
{
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SeededRandom _random = null!;

    private Vector2 _phase;

    /// <summary>Greatest distance from the place in each direction, in pixels.</summary>
    public Vector2 MaxDisplacement { get; set; } = new(50, 50);

    public Vector2 Speed { get; set; } = Vector2.One;

    protected override void Created() => _phase = new Vector2(_random.Between(-50, -10), _random.Between(10, 50));

    protected override void Updated()
    {
        var at = _phase + Speed * (float)_time.Elapsed;
        Object.Position = new Vector3(MaxDisplacement * 2 * (new Vector2(Noise.At(at.X), Noise.At(at.Y)) - new Vector2(0.5f)), 0);
    }
}
