namespace Quenvell.UI;

/// <summary>The label of a field, attached to its lower edge.</summary>
public abstract class FieldDiegetic : WidgetComponent
{
    private const float Rim = 1.12f;
    private const float Height = 0.3f;

    /// <summary>Null while the label isn't used.</summary>
    public HotSpotData? HotSpot
    {
        get;
        set
        {
            field = value;
            Object.Active = value is not null;
            if (value is null) return;
            Object.Jump(PlaceOf(value));
        }
    }

    /// <summary>Whether the field can't be used yet. The label then only shows its name.</summary>
    public bool IsLocked { get; protected set; }

    /// <summary>Returns the position of a field's label.</summary>
    public static Vector3 PlaceOf(HotSpotData field) => field.Place - CameraGround.Ahead * (Rim * field.Radius) + new Vector3(0, Height, 0);

    /// <summary>Called in every update to show the current state.</summary>
    protected abstract void Refresh(HotSpotData hotSpot);

    protected override void Updated()
    {
        if (HotSpot is not null) Refresh(HotSpot);
    }
}
