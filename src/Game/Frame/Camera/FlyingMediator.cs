namespace Quenvell.Game;

/// <summary>What makes the player faster. The features that know it fill it in.</summary>
public sealed class FlyingMediator
{
    private const float FirstLevel = 2;

    /// <summary>The value of the upgrade of that name.</summary>
    public Func<float>? FlyingSpeedRequested { get; set; }

    /// <summary>The attribute that equipment raises.</summary>
    public Func<float>? JetpackBoostRequested { get; set; }

    public float GetSpeed() => (FlyingSpeedRequested?.Invoke() ?? FirstLevel) * (JetpackBoostRequested?.Invoke() ?? 1);
}
