namespace Quenvell.UI;

/// <summary>Gives the fields of a kind near the player their labels, and uses those again that he has left behind.</summary>
public sealed class FieldLabels : SceneComponent
{
    private const float Clear = 70;
    private const float Gone = 95;

    /// <summary>So near to the player, or to the arrow that leads him, a label would lie over it.</summary>
    private const float Covered = 10;

    private const float Free = 14;

    /// <summary>On the picture the player reaches from the gauge at his feet up to his head, so far before and behind his place on the ground.</summary>
    private const float Feet = -10, Head = 8;

    private static readonly Vector2 Up = Vector2.Normalize(Vector2.One);

    private readonly List<FieldDiegetic> _labels = [];
    private Query _fields = null!;
    private PlayerManager _player = null!;
    private MagneticFieldsMediator _magneticFields = null!;
    private Templates _templates = null!;
    private HudShade _shade = null!;
    private PlayerArrowMark _arrow = null!;
    private PlayerHolds _holds = null!;

    public HotSpotFieldTypeEnum FieldType { get; set; }

    /// <summary>The content key of a label.</summary>
    public string Template { get; set; } = "";

    public void Init(World world, PlayerManager player, MagneticFieldsMediator magneticFields, Templates templates, HudShade shade, PlayerArrowMark arrow, PlayerHolds holds)
    {
        (_fields, _player, _magneticFields) = (world.Query<FieldComponentData>(), player, magneticFields);
        (_templates, _shade, _arrow, _holds) = (templates, shade, arrow, holds);
    }

    protected override void Updated()
    {
        var player = _player.GetPlayerPosition() is { } place && (FieldType == HotSpotFieldTypeEnum.Gravity || _magneticFields.IsUnlocked()) ? place : (Vector3?)null;
        foreach (var label in _labels)
        {
            if (label.HotSpot is not { } shown) continue;
            if (player is null || !IsThere(shown) || DistanceTo(shown, player.Value) > Gone) label.HotSpot = null;
            else ((Widget)label.Object).Alpha = AlphaOf(label, DistanceTo(shown, player.Value), player.Value) * _shade.AlphaAt(label.Object.WorldPosition);
        }

        if (player is not null) ShowNew(player.Value);
    }

    private float AlphaOf(FieldDiegetic label, float distance, Vector3 player)
    {
        if (_holds.IsHeld(PlayerHoldEnum.Pointer)) return 0; // There is something else to be seen.
        var place = label.Object.WorldPosition;
        var way = new Vector2(place.X - player.X, place.Z - player.Z);
        var feet = PlayerStorageVisualizationController.IsHidden(_holds) ? 0 : Feet;
        var beside = Vector2.Distance(way, Up * Math.Clamp(Vector2.Dot(way, Up), feet, Head));
        if (_arrow.Place is { } arrow) beside = Math.Min(beside, Vector2.Distance(new Vector2(place.X, place.Z), new Vector2(arrow.X, arrow.Z)));
        return Math.Clamp((Gone - distance) / (Gone - Clear), 0, 1) * Math.Clamp((beside - Covered) / (Free - Covered), 0, 1);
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
