namespace Quenvell.UI;

/// <summary>The label of a field, which hangs from its lower rim.</summary>
public abstract class FieldDiegetic : SceneComponent
{
    private const float Rim = 1.12f;
    private const float Height = 0.3f;

    /// <summary>Null while it is not needed.</summary>
    public HotSpotData? HotSpot
    {
        get;
        set
        {
            field = value;
            Object.Active = value is not null;
            if (value is null) return;
            Object.Jump(PlaceOf(value));
            SignFlight.Lead(Object, value.Place, needsRoom: true);
            ((Widget)Object).Alpha = 0;
        }
    }

    /// <summary>The player can take something here now, or give.</summary>
    public bool ServesPlayer { get; protected set; }

    /// <summary>A graviton looks after it, and shows how it is getting on.</summary>
    public bool IsTended { get; protected set; }

    /// <summary>More than the billboard of the field does.</summary>
    public bool TellsMore { get; protected set; }

    /// <summary>It can't be used yet, and only tells what it is.</summary>
    public bool IsAsleep { get; protected set; }

    /// <summary>The nearest to the player, and what serves him, speaks first.</summary>
    internal float Remoteness { get; set; }

    /// <summary>Where the label of a field begins.</summary>
    public static Vector3 PlaceOf(HotSpotData field) => field.Place - CameraGround.Ahead * (Rim * field.Radius) + new Vector3(0, Height, 0);

    /// <summary>Shows what the field is like now.</summary>
    protected abstract void Refresh(HotSpotData hotSpot);

    protected override void Updated()
    {
        if (HotSpot is not null) Refresh(HotSpot);
    }
}
