namespace Quenvell.UI;

/// <summary>Gives the fields of a kind near the player their labels, and uses those again that he has left behind.</summary>
public sealed class FieldLabels : SceneComponent
{
    private const float Clear = 70;
    private const float Gone = 95;

    /// <summary>So near to the gauge at the player's feet a label would lie over it.</summary>
    private const float Covered = 10;

    private const float Free = 14;

    private static readonly Vector2 GaugeFromPlayer = new(-7, -7);

    private readonly List<FieldDiegetic> _labels = [];
    private Query _fields = null!;
    private PlayerManager _player = null!;
    private MagneticFieldsManager _magneticFields = null!;
    private Templates _templates = null!;

    public HotSpotFieldTypeEnum FieldType { get; set; }

    /// <summary>The content key of a label.</summary>
    public string Template { get; set; } = "";

    public void Init(World world, PlayerManager player, MagneticFieldsManager magneticFields, Templates templates) =>
        (_fields, _player, _magneticFields, _templates) = (world.Query<FieldComponentData>(), player, magneticFields, templates);

    protected override void Updated()
    {
        var player = _player.GetPlayerPosition() is { } place && (FieldType == HotSpotFieldTypeEnum.Gravity || _magneticFields.IsUnlocked) ? place : (Vector3?)null;
        foreach (var label in _labels)
        {
            if (label.HotSpot is not { } shown) continue;
            if (player is null || !IsThere(shown) || DistanceTo(shown, player.Value) > Gone) label.HotSpot = null;
            else ((Widget)label.Object).Alpha = AlphaOf(label, DistanceTo(shown, player.Value), player.Value);
        }

        if (player is not null) ShowNew(player.Value);
    }

    private static float AlphaOf(FieldDiegetic label, float distance, Vector3 player)
    {
        var place = label.Object.WorldPosition;
        var toGauge = Vector2.Distance(new Vector2(place.X, place.Z), new Vector2(player.X, player.Z) + GaugeFromPlayer);
        return Math.Clamp((Gone - distance) / (Gone - Clear), 0, 1) * Math.Clamp((toGauge - Covered) / (Free - Covered), 0, 1);
    }

    private static float DistanceTo(HotSpotData field, Vector3 player) => Vector2.Distance(field.WorldPosition, new Vector2(player.X, player.Z));

    private void ShowNew(Vector3 player)
    {
        foreach (var archetype in _fields)
        {
            foreach (var field in archetype.Span<FieldComponentData>())
            {
                if (field.HotSpot.FieldType == FieldType && DistanceTo(field.HotSpot, player) < Gone && Find(field.HotSpot) is null) FreeLabel().HotSpot = field.HotSpot;
            }
        }
    }

    /// <summary>Each layer has fields of its own.</summary>
    private bool IsThere(HotSpotData field)
    {
        foreach (var archetype in _fields)
        {
            foreach (var known in archetype.Span<FieldComponentData>())
            {
                if (known.HotSpot == field) return true;
            }
        }

        return false;
    }

    private FieldDiegetic? Find(HotSpotData? hotSpot)
    {
        foreach (var label in _labels)
        {
            if (label.HotSpot == hotSpot) return label;
        }

        return null;
    }

    private FieldDiegetic FreeLabel()
    {
        if (Find(null) is { } free) return free;
        var made = _templates.Create<FieldDiegetic>(Template, Object);
        _labels.Add(made);
        return made;
    }
}
