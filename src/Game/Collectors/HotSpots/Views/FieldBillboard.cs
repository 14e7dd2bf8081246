namespace Quenvell.UI;

/// <summary>A billboard over the field that the player is at. Of fields that overlap only one has it.</summary>
public abstract class FieldBillboard : BillboardDiegetic
{
    public HotSpotFieldTypeEnum FieldType { get; set; }

    protected override void Listen() => SignalBus.Subscribe<FieldVisitSignal>(OnVisit, Object.Lifetime);

    private void OnVisit(FieldVisitSignal signal)
    {
        if (signal.HotSpotData is { } field && field.FieldType == FieldType) Show(field.OwnerUID);
        else Hide();
    }
}
