namespace Corvamere.Engine;

/// <summary>
/// Lets an entity, such as the player, notice the circles that it enters and leaves. See <see cref="ProximitySystem"/>. Without a <see cref="ProximityCircle"/>
/// of its own, the sensor is a point.
/// </summary>
public readonly record struct ProximitySensor(uint Categories);
