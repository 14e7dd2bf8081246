namespace Quenvell.Game.ECS;

/// <summary>
/// A click on a graviton opens its window. If the player has to go there to collect something or to feed the field, a click from afar leads them to the field
/// instead.
/// </summary>
internal sealed record PickableGraviton(HotSpotGetterManager Fields, VisitedField Visited) : Pickable<GravitonComponentData, GravitonOpenWindowSignal>(
    BodyRadius,
    BodyHeight,
    data => Waits(data, Fields.GetHotSpotFieldByUID(data.Graviton.ParentUID), Visited.Current) ? null : GravitonOpenWindowSignal.For(data.Graviton))
{
    /// <summary>Size of the clickable body, including the gauge above it.</summary>
    private const float BodyRadius = 11, BodyHeight = 8;

    private static bool Waits(in GravitonComponentData data, HotSpotData? field, HotSpotData? visited) =>
        field is not null && field != visited && !data.Graviton.HasConveyorBelt
        && (data.Graviton.CountStored() > 0 || data.Held > data.HeldFree || field.WaitsForSupplies);
}
