namespace Quenvell.Game;

/// <summary>Finds the place for a new graviton while the player flies over the ground. Each field has room for one.</summary>
public sealed class StructurePlacement(
    HotSpotGetterManager fields, FieldAutomation automation, GameECSViewsManager views, CameraComponentData camera)
{
    private const StructureTypeEnum Structure = StructureTypeEnum.Graviton;

    /// <summary>Whether the player is looking for a place.</summary>
    public bool IsRunning { get; set; }

    /// <summary>The ground in the middle of the picture.</summary>
    public Vector3 Place => camera.CameraCenterPosition.Flat();

    /// <summary>Returns the nearest field in the middle of the picture, and whether it has no graviton yet. Null if there is no field.</summary>
    public (HotSpotData Field, bool IsFree)? Find()
    {
        var place = Place;
        var field = fields.GetPlayableHotSpots(views.CurrentLayerType)
            .Where(field => Vector3.Distance(field.Place, place) < field.Radius)
            .MinBy(field => Vector3.Distance(field.Place, place));
        return field is null ? null : (field, !automation.IsBuilt(Structure, field));
    }

    public Dictionary<ResourceTypeEnum, int> GetPrice(HotSpotData field) => automation.GetPrice(Structure, field);

    /// <summary>Returns false and charges nothing if the graviton can't be built or paid for.</summary>
    public bool TryBuild(HotSpotData field) => automation.TryBuild(Structure, field);
}
