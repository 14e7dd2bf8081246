namespace Corvamere.Engine;

/// <summary>
/// Runs all systems of the group <see cref="SystemGroup.FixedStep"/>, once for each step of game time that has passed. All their steps therefore have the same
/// length, which physics needs.
/// </summary>
public sealed class FixedStep(GameTime time) : IWorldSystem
{
    private const int MostAtOnce = 5;
    private double _owed;

    /// <summary>Length of a step in game seconds.</summary>
    public float Seconds { get; set; } = GameTime.TickSeconds;

    internal Action Run { get; set; } = () => { };

    public void Update()
    {
        _owed = Math.Min(_owed + time.Delta, Seconds * MostAtOnce);
        while (_owed > Seconds - 1e-6)
        {
            _owed -= Seconds;
            Run();
        }
    }
}
