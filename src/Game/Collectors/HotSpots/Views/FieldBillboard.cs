namespace Quenvell.UI;

/// <summary>A billboard over the field that the player is at. Of fields that overlap only one has it.</summary>
public abstract class FieldBillboard : BillboardDiegetic
{
    private const double SecondsToSwell = 0.4;
    private const float Swelling = 0.08f;

    /// <summary>How much of a field is to be seen beside it, as a share of its radius. Over a graviton it stands high enough.</summary>
    private const float Core = 0.5f;

    private Tweens _tweens = null!;
    private (string UID, int State)? _before;
    private float _radiusInSight;

    public HotSpotFieldTypeEnum FieldType { get; set; }

    public override float RadiusInSight => _radiusInSight;

    public void Init(Tweens tweens) => _tweens = tweens;

    protected override void Listen() => SignalBus.Subscribe<FieldVisitSignal>(OnVisit, Object.Lifetime);

    /// <summary>When the field does something else than before, the billboard swells once, since other rows are there all at once.</summary>
    protected void Follow(int state)
    {
        Follow();
        if (_before is { } before && before.UID == UID && before.State != state)
            _tweens.Value(0, MathF.PI, 2 * SecondsToSwell, turn => Object.Scale = new Vector3(1 + Swelling * MathF.Sin(turn)), WhileEnabled);

        _before = (UID, state);
    }

    /// <summary>What the field has ready when its time is over.</summary>
    protected static string TellNew(ResourceTypeEnum[] products) =>
        products.Length > 1 ? "new atoms" : $"new {ResourceTexts.NameOf(products[0]).ToLowerInvariant()}s";

    private void OnVisit(FieldVisitSignal signal)
    {
        (Object.Scale, _before) = (Vector3.One, null);
        if (signal.HotSpotData is { } field && field.FieldType == FieldType)
        {
            _radiusInSight = FindPlace(field.OwnerUID) == field.Place ? Core * field.Radius : 0;
            Show(field.OwnerUID);
        }
        else
        {
            Hide();
        }
    }
}
