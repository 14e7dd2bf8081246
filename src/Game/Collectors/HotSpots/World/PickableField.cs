namespace Quenvell.Game.ECS;

/// <summary>A field reacts to a click on its ground, unless something in front of it was clicked.</summary>
internal sealed record PickableField(MagneticFieldsMediator MagneticFields) : Pickable
{
    public override bool OpensWindow => false;

    public override Picked? Find(World world, Ray ray, float length)
    {
        if (ray.AtHeight(0) is not { } place || Vector3.Distance(ray.Origin, place) is var way && way > length) return null;
        HotSpotData? nearest = null;
        var least = float.PositiveInfinity;
        foreach (var field in world.Query<FieldComponentData>().Each<FieldComponentData>())
        {
            var distance = Vector3.Distance(field.HotSpot.Place, place);
            if (distance < field.HotSpot.Radius && distance < least) (nearest, least) = (field.HotSpot, distance);
        }

        return nearest is null || (nearest.FieldType == HotSpotFieldTypeEnum.Magnetic && !MagneticFields.IsUnlocked())
            ? null
            : new Picked(way, nearest.Place, nearest.Radius, bus => bus.Fire(new PlaceClickSignal(nearest.Place, NeedsRoom: true)));
    }
}
