namespace Quenvell.Game.ECS;

/// <summary>
/// A graviton opens its window. From afar a click on one that waits for the player goes through to its field, so that he flies there: it has
/// something for him, or its field wants to be fed.
/// </summary>
internal sealed record PickableGraviton(HotSpotGetterManager Fields, VisitedField Visited) : Pickable<GravitonComponentData, GravitonOpenWindowSignal>(
    BodyRadius,
    BodyHeight,
    data => Waits(data.Graviton, Fields.GetHotSpotFieldByUID(data.Graviton.ParentUID), Visited.Current) ? null : GravitonOpenWindowSignal.For(data.Graviton))
{
    /// <summary>Of its body together with the gauge above it.</summary>
    private const float BodyRadius = 11, BodyHeight = 8;

    private static bool Waits(GravitonData graviton, HotSpotData? field, HotSpotData? visited) =>
        field is not null && field != visited && graviton.ConnectedConveyorUID.Length == 0 && (graviton.CountStored() > 0 || field.IsHungry);
}
