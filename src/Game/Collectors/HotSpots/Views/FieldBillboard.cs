namespace Quenvell.UI;

/// <summary>The billboard beside the field that the player visits. If fields overlap, only one of them has a billboard.</summary>
public abstract class FieldBillboard : BillboardDiegetic
{
    private const double SecondsToSwell = 0.4;
    private const float Swelling = 0.08f;

    [Service] private readonly Tweens _tweens = null!;

    private (string UID, int State)? _before;

    public HotSpotFieldTypeEnum FieldType { get; set; }

    protected override void Listen() => SignalBus.Subscribe<FieldVisitSignal>(OnVisit, Object.Lifetime);

    /// <summary>Call this in every update with the state of the field. When the state changes, the billboard swells once, since its rows change.</summary>
    protected void Follow(int state)
    {
        if (_before is { } before && before.UID == UID && before.State != state)
            _tweens.Value(0, MathF.PI, 2 * SecondsToSwell, turn => Object.Scale = new Vector3(1 + Swelling * MathF.Sin(turn)), WhileEnabled);

        _before = (UID, state);
    }

    /// <summary>Names what the field will have when its timer ends.</summary>
    protected static string TellNew(ResourceTypeEnum[] products) =>
        products.Length > 1 ? "new atoms" : $"new {ResourceTexts.NameOf(products[0], 2)}";

    private void OnVisit(FieldVisitSignal signal)
    {
        Object.Scale = Vector3.One;
        _before = null;
        if (signal.HotSpotData is { } field && field.FieldType == FieldType)
        {
            Show(field.OwnerUID);
        }
        else
        {
            Hide();
        }
    }
}
