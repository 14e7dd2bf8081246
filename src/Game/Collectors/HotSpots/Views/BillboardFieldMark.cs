namespace Quenvell.Game;

/// <summary>
/// Marks the field whose billboard is open, so that the billboard isn't mistaken for that of a neighbour. There is no mark while the player is in the middle of
/// the field.
/// </summary>
public sealed class BillboardFieldMark : DrawnComponent
{
    private const float PerSecond = 5, Gap = 1.5f;

    /// <summary>Size of the middle of a field, relative to its radius.</summary>
    private const float Middle = 0.6f;

    private static readonly Vector3 Colour = Light.FromColour(0xC3B8FF);

    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly World _world = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private Query _fields = null!;
    private Material _mark = null!;
    private HotSpotData? _field;
    private float _light;

    public override void Draw(Frame frame)
    {
        if (_field is not null && _light > 0) frame.Lay(_mark, Instance.Mark(_field.Place with { Y = 0.1f }, _field.Radius + Gap, Colour, _light));
    }

    protected override void Created()
    {
        _fields = _world.Query<FieldComponentData>();
        _mark = _assets.Material("Picking/Pointed");
    }

    protected override void Updated()
    {
        var described = Find();
        _light = _light.Toward(described is not null && described == _field ? 1 : 0, PerSecond * _time.Delta);
        if (_light == 0) _field = described;
    }

    private HotSpotData? Find()
    {
        if (!_billboards.AreAnyOpen || _player.GetPlayerPosition() is not { } player) return null;
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            if (!_billboards.IsAnyAbout(field.HotSpot.Place, tolerance: 1)) continue;
            var isInMiddle = Vector3.Distance(player.Flat(), field.HotSpot.Place) < Middle * field.HotSpot.Radius;
            return isInMiddle ? null : field.HotSpot;
        }

        return null;
    }
}
