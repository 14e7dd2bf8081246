namespace Quenvell.Game;

/// <summary>Shows the fields of the current layer on the ground, with their fill level and the progress of their timers.</summary>
public sealed class FieldsView : DrawnComponent
{
    private const float PerSecond = 4;

    [Service] private readonly GenericFieldsManager _records = null!;
    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly RecordsComponentData _layer = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly GravityFieldPainter _gravity = null!;
    [Service] private readonly MagneticFieldPainter _magnetic = null!;
    [Service] private readonly World _world = null!;

    private readonly Dictionary<string, FieldLook> _shown = [];
    private Query _fields = null!;

    public override void Draw(Frame frame)
    {
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            var hotSpot = field.HotSpot;
            var shown = _shown.GetValueOrDefault(hotSpot.OwnerUID);
            var own = SeededRandom.PartOf((int)(hotSpot.WorldPosition.X + 7 * hotSpot.WorldPosition.Y));
            if (hotSpot.FieldType == HotSpotFieldTypeEnum.Gravity) _gravity.Draw(frame, hotSpot.Place, hotSpot.Radius, shown, own);
            else _magnetic.Draw(frame, _layer.CurrentLayerType, hotSpot.Place, hotSpot.Radius, shown, own);
        }
    }

    protected override void Created() => _fields = _world.Query<FieldComponentData>();

    protected override void Updated()
    {
        var part = Math.Min(1, PerSecond * _time.Delta);
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            var now = field.HotSpot.FieldType == HotSpotFieldTypeEnum.Gravity ? FindGravity(field.HotSpot) : FindMagnetic(field.HotSpot);
            _shown[field.HotSpot.OwnerUID] = _shown.GetValueOrDefault(field.HotSpot.OwnerUID, now).Toward(now, part);
        }
    }

    private FieldLook FindGravity(HotSpotData field) => new(
        Math.Min(1, (float)field.ParticlesRemainToCollect / field.ParticlesCapacity),
        field.ParticlesRemainToCollect > 0 ? 0 : FindClock(field, CompletedActionTypeEnum.GravityFieldRespawnParticles),
        Boost: field.AppliedBoosterIndex);

    private FieldLook FindMagnetic(HotSpotData field)
    {
        var fill = field.WaitsForSupplies ? _records.FindMagneticField(field.OwnerUID)?.Fill ?? 0 : 1;
        return field.FieldState == HotSpotFieldStateEnum.Production
            ? new FieldLook(fill, FindClock(field, CompletedActionTypeEnum.MagneticFieldSpawnParticles), Work: 1, field.AppliedBoosterIndex)
            : new FieldLook(fill, Boost: field.AppliedBoosterIndex);
    }

    private float FindClock(HotSpotData field, CompletedActionTypeEnum timer) =>
        Math.Clamp((float)_timers.RequestCurrentDurationRatio(field.OwnerUID, timer), 0, 1);
}
