namespace Quenvell.Game;

/// <summary>The first object that a ray hits.</summary>
/// <param name="Distance">Distance along the ray.</param>
/// <param name="Place">Middle of the object.</param>
/// <param name="Radius">Radius of the ground that belongs to the object.</param>
/// <param name="Answer">Sends the signal for a click on the object.</param>
internal readonly record struct Picked(float Distance, Vector3 Place, float Radius, Action<SignalBus> Answer);
