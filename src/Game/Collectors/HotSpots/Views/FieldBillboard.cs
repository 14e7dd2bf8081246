namespace Quenvell.UI;

/// <summary>A billboard beside the field that the player is at. Of fields that overlap only one has it.</summary>
public abstract class FieldBillboard : BillboardDiegetic
{
    private const double SecondsToSwell = 0.4;
    private const float Swelling = 0.08f;

    private Tweens _tweens = null!;
    private (string UID, int State)? _before;
    private float _radius;

    public HotSpotFieldTypeEnum FieldType { get; set; }

    public void Init(Tweens tweens) => _tweens = tweens;

    protected override Box FindThing(ThingsOnScreen things, Vector3 place) => things.Standing(place, _radius);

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
            _radius = field.Radius;
            Show(field.OwnerUID);
        }
        else
        {
            Hide();
        }
    }
}
