namespace Corvamere.Engine;

/// <summary>A sensor has entered or left the circle of another entity. After it has left, either of the two may no longer exist.</summary>
public readonly record struct ProximityChange(Entity Sensor, Entity Other, bool Entered);
