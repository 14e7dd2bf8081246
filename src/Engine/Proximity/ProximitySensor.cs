namespace Corvamere.Engine;

/// <summary>
/// Notices what it comes upon, such as the player: see <see cref="ProximitySystem"/>. With a <see cref="ProximityCircle"/> it
/// reaches that far, else it is a point.
/// </summary>
/// <param name="Categories">The categories that it notices.</param>
public readonly record struct ProximitySensor(uint Categories);
