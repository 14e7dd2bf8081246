namespace Quenvell.Game;

/// <summary>Shows the fields of the current layer on the ground, with their fill level and the progress of their timers.</summary>
public sealed class FieldsView : DrawnComponent
{
    private const float PerSecond = 4;

    /// <summary>Brightness of a field that needs nothing from the player, since it has a graviton.</summary>
    private const float Tended = 0.55f;

    /// <summary>Brightness of a field with particles while the player can't carry more.</summary>
    private const float Patient = 0.6f;

    /// <summary>Brightness of a field at which the player has nothing to do yet.</summary>
    private const float Busy = 0.6f;

    /// <summary>Brightness of a gluon field before the player can use it, and at the moment when it awakes.</summary>
    private const float Asleep = 0.22f, Awaking = 2.2f;

    private const float SecondsToAwake = 1.6f;

    /// <summary>Number of upgrade levels at which a gravity field shines brightest.</summary>
    private const int MostLevels = 14;

    /// <summary>
    /// Four values from 0 to 1 for each field: its fill level, or 1 for a gluon field that isn't hungry; the progress of its timer; the activity of a gluon
    /// field or the upgrades of a gravity field; whether it is boosted.
    /// </summary>
    private readonly Dictionary<string, Vector4> _shown = [];
    private Query _fields = null!;
    private GenericFieldsManager _records = null!;
    private GravitonMediator _gravitons = null!;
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
        World world, GenericFieldsManager records, GravitonMediator gravitons, MagneticFieldsMediator gluons, RecordsComponentData layer, TimeManager timers,
        GameTime time, GroundWave wave, GravityFieldPainter gravity, MagneticFieldPainter magnetic, GatheringFocus focus)
    {
        _fields = world.Query<FieldComponentData>();
        (_records, _gravitons, _gluons, _layer, _timers) = (records, gravitons, gluons, layer, timers);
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
                var place = hotSpot.Place;
                var light = NeedsPlayer(hotSpot.OwnerUID) ? Call(hotSpot, shown) : Tended;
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
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            var now = field.HotSpot.FieldType == HotSpotFieldTypeEnum.Gravity ? Gravity(field.HotSpot) : Magnetic(field.HotSpot);
            var before = _shown.GetValueOrDefault(field.HotSpot.OwnerUID, now);
            var next = Vector4.Lerp(before, now, part);

            // When a timer starts again, its progress jumps to the beginning instead of running backwards.
            _shown[field.HotSpot.OwnerUID] = next with { Y = now.Y < before.Y ? now.Y : next.Y };
        }
    }

    private bool NeedsPlayer(string field) => _gravitons.GetGravitonOn(field) is null || _gluons.NeedsFeeding(field);

    private float Call(HotSpotData field, in Vector4 shown)
    {
        if (field.ParticlesRemainToCollect == 0) return _gluons.NeedsFeeding(field.OwnerUID) ? float.Lerp(Busy, 1, shown.Y) : Busy;
        var products = HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(_layer.CurrentLayerType, field.FieldType);
        return products.Length > 0 ? float.Lerp(Patient, 1, _focus.RoomFor(products[0])) : 1;
    }

    /// <summary>Gluon fields awake when the player has rolled the first number. Each shines as soon as the wave on the ground reaches it.</summary>
    private float Awake(Vector3 place, double time)
    {
        var passed = _gluons.IsUnlocked() ? (float)Math.Min(SecondsToAwake, _wave.SecondsSinceRevealed(place, time)) : 0;
        return passed <= 0 ? Asleep : float.Lerp(Awaking, 1, passed / SecondsToAwake);
    }

    private Vector4 Gravity(HotSpotData field) => new(
        Math.Min(1, (float)field.ParticlesRemainToCollect / field.ParticlesCapacity),
        Clock(field, CompletedActionTypeEnum.GravityFieldRespawnParticles),
        MathF.Sqrt(Math.Min(1, (field.SpawnAmountLevel + field.RespawnTimeLevel) / (float)MostLevels)),
        field.AppliedBoosterIndex);

    private Vector4 Magnetic(HotSpotData field)
    {
        if (_gluons.NeedsFeeding(field.OwnerUID) && _records.GetMagneticFieldDataByGUID(field.OwnerUID) is { } own)
            return new Vector4(own.GetFill(field, _layer.CurrentLayerType), _gluons.CanFeed(field.OwnerUID) ? 1 : 0, 0, field.AppliedBoosterIndex);
        var isWorking = field.FieldState == HotSpotFieldStateEnum.Production;
        var clock = isWorking || field.ParticlesRemainToCollect > 0 ? Clock(field, CompletedActionTypeEnum.MagneticFieldSpawnParticles) : 0;
        return new Vector4(1, clock, isWorking ? 1 : 0, field.AppliedBoosterIndex);
    }

    /// <summary>Returns 1 if the player can collect something. Fields with a graviton return 0, since they need no attention.</summary>
    private float Clock(HotSpotData field, CompletedActionTypeEnum timer) =>
        _gravitons.GetGravitonOn(field.OwnerUID) is not null ? 0
        : field.ParticlesRemainToCollect > 0 ? 1
        : Math.Clamp((float)_timers.RequestCurrentDurationRatio(field.OwnerUID, timer), 0, 1);
}
