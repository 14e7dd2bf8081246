/*
 * Sorts the hot spots of the current layer by their distance from the origin, has the automation
 * build on the nearest ones, and speeds up each graviton's collecting on Beat.
 */
namespace Quenvell.Screens;

/// <summary>Lets the fields nearest to the singularity work without a player.</summary>
internal sealed class WorkingFields(
    FieldAutomation automation, GenericFieldsManager fields, GravitonManager gravitons, GameECSViewsManager views, SignalBus signalBus)
{
    private IEnumerable<HotSpotData> All =>
        fields.GetHotSpotWithNeighbours(default, views.CurrentLayerType).OrderBy(static spot => spot.WorldPosition.Length());

    /// <summary>
    /// The spot's flat Y becomes the world's Z.
    /// </summary>
    public Vector3 Nearest => All.First().WorldPosition is var place ? new Vector3(place.X, 0, place.Y) : default;

    public void Place(int gravitons, int strings)
    {
        foreach (var field in All.Take(gravitons).ToList()) automation.Place(StructureTypeEnum.Graviton, field);
        // Each read of All queries and sorts again, so this loop starts over from the nearest
        // spot.
        foreach (var field in All.Take(strings).ToList()) automation.Place(StructureTypeEnum.ConveyorBelt, field);
    }

    public void Beat()
    {
        foreach (var graviton in gravitons.GravitonDataList)
            signalBus.Fire(new SpeedUpTimeSignal { Guid = graviton.UID, Id = CompletedActionTypeEnum.GravitonCollect });
    }
}
