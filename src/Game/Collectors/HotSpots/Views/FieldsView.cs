namespace Quenvell.Game;

/// <summary>Shows the fields of the current layer on the ground, with their fill level and the progress of their timers.</summary>
public sealed class FieldsView : DrawnComponent
{
    private const float PerSecond = 4;

    /// <summary>Brightness of a field that needs nothing from the player, since it has a graviton.</summary>
    private const float Tended = 0.55f;

    [Service] private readonly FieldLooks _looks = null!;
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
            var place = hotSpot.Place;
            var light = _looks.NeedsPlayer(hotSpot) ? 1 : Tended;
            if (hotSpot.FieldType == HotSpotFieldTypeEnum.Gravity) _gravity.Draw(frame, place, hotSpot.Radius, shown, hotSpot.Form, light);
            else _magnetic.Draw(frame, _layer.CurrentLayerType, place, hotSpot.Radius, shown, hotSpot.Form, light);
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
}
