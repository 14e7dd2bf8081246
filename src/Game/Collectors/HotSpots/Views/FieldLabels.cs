namespace Quenvell.UI;

/// <summary>Shows labels for nearby fields of one kind, and reuses the labels of fields that the player has left.</summary>
public sealed class FieldLabels : SceneComponent
{
    /// <summary>Distance within which fields have a label: three tiles on each side of the player's.</summary>
    private const float Gone = 245;

    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly PlayerOnScreen _pilot = null!;
    [Service] private readonly Templates _templates = null!;
    [Service] private readonly MagneticFieldsMediator _magneticFields = null!;
    [Service] private readonly World _world = null!;

    private readonly List<FieldDiegetic> _labels = [];
    private Query _fields = null!;

    public HotSpotFieldTypeEnum FieldType { get; set; }

    /// <summary>Content key of the label.</summary>
    public string Template { get; set; } = "";

    protected override void Created() => _fields = _world.Query<FieldComponentData>();

    protected override void Updated()
    {
        var player = _player.GetPlayerPosition();
        foreach (var label in _labels)
        {
            if (label.HotSpot is not { } shown) continue;
            if (player is null || !IsThere(shown) || DistanceTo(shown, player.Value) > Gone) label.HotSpot = null;
            else label.Widget.Alpha = _pilot.VisibilityOf(label.Widget);
        }

        if (player is not null && (FieldType != HotSpotFieldTypeEnum.Magnetic || _magneticFields.IsUnlocked())) ShowNew(player.Value);
    }

    private static float DistanceTo(HotSpotData field, Vector3 player) => Vector2.Distance(field.WorldPosition, new Vector2(player.X, player.Z));

    private void ShowNew(Vector3 player)
    {
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            if (field.HotSpot.FieldType == FieldType && DistanceTo(field.HotSpot, player) < Gone && Find(field.HotSpot) is null)
                FreeLabel().HotSpot = field.HotSpot;
        }
    }

    /// <summary>Returns false after a change of the layer, since each layer has its own fields.</summary>
    private bool IsThere(HotSpotData field)
    {
        foreach (var known in _fields.Each<FieldComponentData>())
        {
            if (known.HotSpot == field) return true;
        }

        return false;
    }

    private FieldDiegetic? Find(HotSpotData? hotSpot) => _labels.Find(hotSpot, static (label, hotSpot) => label.HotSpot == hotSpot);

    private FieldDiegetic FreeLabel()
    {
        if (Find(null) is { } free) return free;
        var made = _templates.Create<FieldDiegetic>(Template, Object);
        _labels.Add(made);
        return made;
    }
}
