namespace Quenvell.UI;

/// <summary>The label of a field. It lies on the ground at the lower edge of the field.</summary>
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
            if (value is not null) Object.Jump(PlaceOf(value));
        }
    }

    /// <summary>Returns the position of a field's label.</summary>
    public static Vector3 PlaceOf(HotSpotData field) => field.Place - CameraGround.Ahead * (Rim * field.Radius) + new Vector3(0, Height, 0);

    /// <summary>Called in every update to show the current state.</summary>
    protected abstract void Refresh(HotSpotData hotSpot);

    protected override void Updated()
    {
        if (HotSpot is not null) Refresh(HotSpot);
    }
}
