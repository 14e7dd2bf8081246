namespace Quenvell.Game;

/// <summary>A wonder, which brightens while the pilot is over it.</summary>
/// <param name="looks">How the wonder looks without a visitor.</param>
public sealed class Wonder(DrawnWonder looks)
{
    private const float SecondsToWake = 1.2f, SecondsToSleep = 3.5f;

    /// <summary>
    /// Distances for the start and the end of a visit, as shares of the size. They differ, so that a flight along the edge counts as one visit.
    /// </summary>
    internal const float Near = 0.85f;
    private const float Away = 1.3f;

    private float _awake;
    private bool _isVisited;

    public Vector3 Above { get; } = AboveOf(looks.Place);

    public WonderKindEnum Kind => looks.Kind;

    /// <inheritdoc cref="WonderSO.Name"/>
    public string Name { get; init; } = "";

    /// <summary>The wonder's entry in the list of all.</summary>
    public WonderSO? Entry { get; init; }

    /// <summary>The current look.</summary>
    public DrawnWonder Looks => looks with { Awake = Ease.CubicInOut.At(_awake) };

    /// <summary>Returns the place on the ground that is seen over the wonder. Things below the ground appear nearer to the camera.</summary>
    public static Vector3 AboveOf(Vector3 place) => new(place.X + 0.55f * place.Y, 0, place.Z + 0.55f * place.Y);

    /// <summary>Must be called once per tick. Returns true when the pilot has just arrived.</summary>
    /// <param name="isPointed">Whether the player points at the wonder from far away, which also brightens it.</param>
    public bool Notice(Vector3? pilot, float seconds, bool isPointed = false)
    {
        var wasVisited = _isVisited;
        var distance = pilot is { } place ? Vector3.Distance(place.Flat(), Above) : float.PositiveInfinity;
        _isVisited = distance < looks.Size * (wasVisited ? Away : Near);
        _awake = Math.Clamp(_awake + (_isVisited || isPointed ? seconds / SecondsToWake : -seconds / SecondsToSleep), 0, 1);
        return _isVisited && !wasVisited;
    }
}
