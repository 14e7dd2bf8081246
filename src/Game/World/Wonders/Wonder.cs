namespace Quenvell.Game;

/// <summary>A sight in the deep, which awakes while the pilot is over it.</summary>
/// <param name="looks">How it looks asleep.</param>
public sealed class Wonder(DrawnWonder looks)
{
    private const float SecondsToWake = 1.2f, SecondsToSleep = 3.5f;

    /// <summary>Who flies along its edge does not wake it again and again.</summary>
    private const float Near = 0.85f, Away = 1.3f;

    private float _awake;
    private bool _isVisited;

    /// <inheritdoc cref="AboveOf"/>
    public Vector3 Above { get; } = AboveOf(looks.Place);

    public WonderKindEnum Kind => looks.Kind;

    /// <summary>As it is now.</summary>
    public DrawnWonder Looks => looks with { Awake = Ease.CubicInOut.At(_awake) };

    /// <summary>Where on the ground one is over it: what lies deep is seen nearer to the camera than it is.</summary>
    public static Vector3 AboveOf(Vector3 place) => new(place.X + 0.55f * place.Y, 0, place.Z + 0.55f * place.Y);

    /// <summary>Call it once a tick. Tells when the pilot has just come.</summary>
    public bool Notice(Vector3? pilot, float seconds)
    {
        var (wasVisited, distance) = (_isVisited, pilot is { } place ? Vector3.Distance(place with { Y = 0 }, Above) : float.PositiveInfinity);
        _isVisited = distance < looks.Size * (wasVisited ? Away : Near);
        _awake = Math.Clamp(_awake + (_isVisited ? seconds / SecondsToWake : -seconds / SecondsToSleep), 0, 1);
        return _isVisited && !wasVisited;
    }
}
