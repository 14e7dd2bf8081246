namespace Quenvell.Game.ECS;

/// <summary>A click on a graviton opens its window.</summary>
internal sealed record PickableGraviton() : Pickable<GravitonComponentData, GravitonOpenWindowSignal>(
    BodyRadius, BodyHeight, static data => GravitonOpenWindowSignal.For(data.Graviton))
{
    /// <summary>Size of the clickable body, including the gauge above it.</summary>
    private const float BodyRadius = 11, BodyHeight = 8;
}
