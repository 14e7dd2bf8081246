namespace Quenvell.Play;

/// <summary>
/// Simulates somebody who plays for fun: heads roughly for the most particles, goes home with a nearly full storage or enough for an upgrade, and takes time to
/// buy it. The same seed always plays in the same way.
/// </summary>
/// <param name="seed">Each seed gives a different player.</param>
/// <param name="hesitation">
/// Longest time in seconds for which a clumsy player lets go of the stick between two looks. Such a player also steers worse. 0 is a normal player.
/// </param>
public sealed class CasualPlayer(uint seed, float hesitation = 0)
{
    private const float Sight = 75;
    private const float Cluster = 14;
    private const float FullEnough = 0.85f;
    private const float MostAstray = 0.25f;
    private const float MostAstrayWhenClumsy = 0.7f;

    // Shortest and longest duration in seconds of each kind of action.
    private static readonly Vector2 Glance = new(0.4f, 0.9f), Breath = new(0.3f, 1.2f), Purchase = new(2, 5);

    private static readonly UpgradeTypeEnum[] Wishes = [UpgradeTypeEnum.CollectRadius, UpgradeTypeEnum.StorageCapacity, UpgradeTypeEnum.FlyingSpeed];

    private readonly SeededRandom _chance = new(seed);
    private readonly List<Vector3> _seen = [];
    private Vector2 _stick;
    private int _ticksLeft;
    private bool _isGoingHome;
    private bool _hesitates;

    /// <summary>Returns the position of the stick in this tick.</summary>
    public Vector2 Steer(PlayView view)
    {
        var hasUnloaded = _isGoingHome && view.Load == 0;
        if (_ticksLeft-- > 0 && !hasUnloaded) return _stick;
        if (!hasUnloaded && Array.Find(Wishes, view.CanBuy) is not UpgradeTypeEnum.None and var wish)
        {
            view.Buy(wish);
            return Hold(Vector2.Zero, Purchase);
        }

        _isGoingHome = view.Load > 0 && (_isGoingHome || view.Load >= view.Capacity * FullEnough || Array.Exists(Wishes, view.CanBuyAtHome));
        if (hasUnloaded) return Hold(Vector2.Zero, Breath);
        _hesitates = hesitation > 0 && !_hesitates;
        if (_hesitates) return Hold(Vector2.Zero, new Vector2(hesitation / 2, hesitation));
        var way = (_isGoingHome ? view.Singularity : Richest(view)) is { } target ? view.StickTowards(target) : Onwards();
        var astray = hesitation > 0 ? MostAstrayWhenClumsy : MostAstray;
        return Hold(Turn(way, _chance.Between(-astray, astray)), Glance);
    }

    private static Vector2 Turn(Vector2 stick, float angle) => Vector2.Transform(stick, Matrix3x2.CreateRotation(angle));

    private Vector2 Hold(Vector2 stick, Vector2 seconds)
    {
        _ticksLeft = (int)(_chance.Between(seconds.X, seconds.Y) * GameTime.TicksPerSecond);
        return _stick = stick;
    }

    private Vector2 Onwards() => _stick != Vector2.Zero ? _stick : Turn(Vector2.UnitY, _chance.Part() * MathF.Tau);

    /// <summary>The visible particle with the most others around it, relative to its distance.</summary>
    private Vector3? Richest(PlayView view)
    {
        view.LookAround(Sight, _seen);
        var pilot = view.Pilot ?? default;
        return _seen.Count == 0 ? null : _seen.MaxBy(place => Neighbours(place) / (Vector3.Distance(place, pilot) + Cluster));
    }

    private int Neighbours(Vector3 place) => _seen.Count(other => Vector3.Distance(place, other) < Cluster);
}
