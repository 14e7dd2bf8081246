namespace Quenvell.Game;

/// <summary>Shows the fields of the current layer on the ground, with their fill level and the progress of their timers.</summary>
public sealed class FieldsView : DrawnComponent
{
    private const float PerSecond = 4;

    /// <summary>Brightness of a field that needs nothing from the player, since it has a graviton.</summary>
    private const float Tended = 0.55f;

    /// <summary>
    /// Brightness of a gluon field before the player can use it, and at the moment when it awakes. An asleep one is much darker than a sight, for which
    /// players would take it.
    /// </summary>
    private const float Asleep = 0.3f, Awaking = 2.2f;

    private const float SecondsToAwake = 1.6f;

    [Service] private readonly FieldLooks _looks = null!;
    [Service] private readonly MagneticFieldsMediator _gluons = null!;
    [Service] private readonly GroundWave _wave = null!;
    [Service] private readonly RecordsComponentData _layer = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly GravityFieldPainter _gravity = null!;
    [Service] private readonly MagneticFieldPainter _magnetic = null!;
    [Service] private readonly World _world = null!;

    private readonly Dictionary<string, FieldLook> _shown = [];
    private Query _fields = null!;
    private double _emptyAt;

    public override void Draw(Frame frame)
    {
        if (_fields.Count == 0) _emptyAt = frame.Time;
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            var hotSpot = field.HotSpot;
            var shown = _shown.GetValueOrDefault(hotSpot.OwnerUID);
            var place = hotSpot.Place;
            var light = _looks.NeedsPlayer(hotSpot) ? 1 : Tended;
            var radius = hotSpot.Radius * Emergence.SizeAt(place, frame.Time - _emptyAt);
            if (radius <= 0) continue;
            if (hotSpot.FieldType == HotSpotFieldTypeEnum.Gravity) _gravity.Draw(frame, place, radius, shown, hotSpot.Form, light);
            else _magnetic.Draw(frame, _layer.CurrentLayerType, place, radius, shown, hotSpot.Form, light * Awake(place, frame.Time));
        }
    }

    protected override void Created() => _fields = _world.Query<FieldComponentData>();

    protected override void Updated()
    {
        var part = Math.Min(1, PerSecond * _time.Delta);
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            var now = _looks.Find(field.HotSpot);
            _shown[field.HotSpot.OwnerUID] = _shown.GetValueOrDefault(field.HotSpot.OwnerUID, now).Toward(now, part);
        }
    }

    /// <summary>Gluon fields awake when the player has rolled the first number. Each shines as soon as the wave on the ground reaches it.</summary>
    private float Awake(Vector3 place, double time)
    {
        var passed = _gluons.IsUnlocked() ? (float)Math.Min(SecondsToAwake, _wave.SecondsSinceRevealed(place, time)) : 0;
        return passed <= 0 ? Asleep : float.Lerp(Awaking, 1, passed / SecondsToAwake);
    }
}
