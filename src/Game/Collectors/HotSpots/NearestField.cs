namespace Quenvell.Game;

/// <summary>Shows the nearest field of its kind to who comes to a new layer.</summary>
internal abstract class NearestField(
    HotSpotGetterManager fields, GameECSViewsManager views, HotSpotFieldTypeEnum field, TutorialStepCustomActionTypeEnum type) : ITutorialPlace
{
    public TutorialStepCustomActionTypeEnum Type => type;

    public Vector3? FindPlace() => fields.GetAllHotSpotsOnLayer(views.CurrentLayerType)
        .Where(other => other.FieldType == field).MinBy(static other => other.WorldPosition.Length())?.Place;
}

internal sealed class NearestGravityField(HotSpotGetterManager fields, GameECSViewsManager views)
    : NearestField(fields, views, HotSpotFieldTypeEnum.Gravity, TutorialStepCustomActionTypeEnum.ShowGravityField);

internal sealed class NearestGluonField(HotSpotGetterManager fields, GameECSViewsManager views)
    : NearestField(fields, views, HotSpotFieldTypeEnum.Magnetic, TutorialStepCustomActionTypeEnum.ShowGluonField);
