namespace Corvamere.Engine;

/// <summary>A sensor has entered the circle of another entity or left it. After a leaving either may be gone.</summary>
public readonly record struct ProximityChange(Entity Sensor, Entity Other, bool Entered);
