namespace Corvamere.Engine;

/// <summary>
/// Stands for all systems of the group of that name: it runs them once for each step that game time has brought, so that
/// physics never sees a step of another length.
/// </summary>
public sealed class FixedStep(GameTime time) : IWorldSystem
{
    private const int MostAtOnce = 5;
    private double _owed;

    /// <summary>The length of a step in game seconds.</summary>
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
