namespace Quenvell.Game;

/// <summary>Shows the fields of the layer under the glass: what they hold, and how far what they wait for has come.</summary>
public sealed class FieldsView : DrawnComponent
{
    private const float PerSecond = 4;

    /// <summary>A field that a graviton tends wants nothing from the player.</summary>
    private const float Tended = 0.55f;

    /// <summary>One that holds something while the player can carry no more.</summary>
    private const float Patient = 0.6f;

    /// <summary>A gluon field before the player can use it, and how brightly it awakes.</summary>
    private const float Asleep = 0.22f, Awaking = 2.2f;

    private const float SecondsToAwake = 1.6f;

    /// <summary>A gravity field with so many levels shines as brightly as it can.</summary>
    private const int MostLevels = 14;

    /// <summary>
    /// How full each field is, how far its clock, how strongly a gluon field works or how far a gravity field has been improved, and whether it is
    /// boosted, all from 0 to 1.
    /// </summary>
    private readonly Dictionary<string, Vector4> _shown = [];
    private Query _fields = null!;
    private GenericFieldsManager _records = null!;
    private GravitonMediator _mediator = null!;
    private MagneticFieldsMediator _gluons = null!;
    private GroundWave _wave = null!;
    private RecordsComponentData _layer = null!;
    private TimeManager _timers = null!;
    private GameTime _time = null!;
    private double _emptyAt;
    private GravityFieldPainter _gravity = null!;
    private MagneticFieldPainter _magnetic = null!;
    private GatheringFocus _focus = null!;

    public void Init(
        World world, GenericFieldsManager records, GravitonMediator mediator, MagneticFieldsMediator gluons, RecordsComponentData layer, TimeManager timers,
        GameTime time, GroundWave wave, GravityFieldPainter gravity, MagneticFieldPainter magnetic, GatheringFocus focus)
    {
        _fields = world.Query<FieldComponentData>();
        (_records, _mediator, _gluons, _layer, _timers) = (records, mediator, gluons, layer, timers);
        (_time, _wave, _gravity, _magnetic, _focus) = (time, wave, gravity, magnetic, focus);
    }

    public override void Draw(Frame frame)
    {
        if (_fields.Count == 0) _emptyAt = frame.Time;
        foreach (var archetype in _fields)
        {
            var fields = archetype.Span<FieldComponentData>();
            for (var i = 0; i < fields.Length; i++)
            {
                var hotSpot = fields[i].HotSpot;
                var shown = _shown.GetValueOrDefault(hotSpot.OwnerUID);
                var (place, light) = (hotSpot.Place, _mediator.GetGravitonOn(hotSpot.OwnerUID) is null ? Call(hotSpot) : Tended);
                var radius = hotSpot.Radius * Emergence.SizeAt(place, frame.Time - _emptyAt);
                if (radius <= 0) continue;
                if (hotSpot.FieldType == HotSpotFieldTypeEnum.Gravity) _gravity.Draw(frame, place, radius, shown, hotSpot.Form, light);
                else _magnetic.Draw(frame, _layer.CurrentLayerType, place, radius, shown, hotSpot.Form, light * Awake(place, frame.Time));
            }
        }
    }

    protected override void Updated()
    {
        var part = Math.Min(1, PerSecond * _time.Delta);
        foreach (var archetype in _fields)
        {
            foreach (var field in archetype.Span<FieldComponentData>())
            {
                var now = field.HotSpot.FieldType == HotSpotFieldTypeEnum.Gravity ? Gravity(field.HotSpot) : Magnetic(field.HotSpot);
                var before = _shown.GetValueOrDefault(field.HotSpot.OwnerUID, now);
                var next = Vector4.Lerp(before, now, part);

                // A clock that has run full jumps to its beginning in place of running backwards.
                _shown[field.HotSpot.OwnerUID] = next with { Y = now.Y < before.Y ? now.Y : next.Y };
            }
        }
    }

    private float Call(HotSpotData field)
    {
        var products = HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(_layer.CurrentLayerType, field.FieldType);
        return field.ParticlesRemainToCollect > 0 && products.Length > 0 ? float.Lerp(Patient, 1, _focus.RoomFor(products[0])) : 1;
    }

    /// <summary>The first number opens them: each shines as soon as its wave has come.</summary>
    private float Awake(Vector3 place, double time)
    {
        var passed = _gluons.IsUnlocked() ? (float)Math.Min(SecondsToAwake, _wave.SecondsAwake(place, time)) : 0;
        return passed <= 0 ? Asleep : float.Lerp(Awaking, 1, passed / SecondsToAwake);
    }

    private Vector4 Gravity(HotSpotData field) => new(
        Math.Min(1, (float)field.ParticlesRemainToCollect / field.ParticlesCapacity),
        Clock(field, CompletedActionTypeEnum.GravityFieldRespawnParticles),
        MathF.Sqrt(Math.Min(1, (field.SpawnAmountLevel + field.RespawnTimeLevel) / (float)MostLevels)),
        field.AppliedBoosterIndex);

    private Vector4 Magnetic(HotSpotData field)
    {
        var isWorking = field.FieldState == HotSpotFieldStateEnum.Production;
        var fill = _records.GetMagneticFieldDataByGUID(field.OwnerUID)?.GetFill(field, _layer.CurrentLayerType) ?? 0;
        var clock = isWorking || field.ParticlesRemainToCollect > 0 ? Clock(field, CompletedActionTypeEnum.MagneticFieldSpawnParticles) : 0;
        return new Vector4(fill, clock, isWorking ? 1 : 0, field.AppliedBoosterIndex);
    }

    /// <summary>1 when there is something to collect. Where a graviton does that nobody needs to look at it.</summary>
    private float Clock(HotSpotData field, CompletedActionTypeEnum timer) =>
        _mediator.GetGravitonOn(field.OwnerUID) is not null ? 0
        : field.ParticlesRemainToCollect > 0 ? 1
        : Math.Clamp((float)_timers.RequestCurrentDurationRatio(field.OwnerUID, timer), 0, 1);
}
