namespace Quenvell.Game;

/// <summary>What a ray into the world meets first.</summary>
/// <param name="Distance">Along the ray.</param>
/// <param name="Place">Its middle.</param>
/// <param name="Radius">Of the ground that it takes up.</param>
/// <param name="Answer">Fires what a click on it does.</param>
internal readonly record struct Picked(float Distance, Vector3 Place, float Radius, Action<SignalBus> Answer);
