namespace Quenvell.UI;

/// <summary>One of the layers on the way from the smallest to the largest. A press takes the player straight there.</summary>
public sealed class LayerStop : Button
{
    /// <summary>From the lower edge to the middle of the dot.</summary>
    private const float Rise = 21;

    public LayerTypeEnum Target { get; set; }

    /// <summary>The player is there.</summary>
    public bool IsHere { get; set; }

    protected override void Draw(Painter paint)
    {
        // Later layers are larger worlds, and so have larger dots.
        var (place, size) = (new Vector2(Area.Centre.X, Area.Height - Rise), 11 + (int)Target * 2.5f);
        if (IsHere) paint.Soft(Box.Around(place, size, size), size, Palette.Cyan.WithAlpha(0.6f), 8, addsLight: true);
        var isOffered = IsHovered && Interactable;
        if (isOffered) size += IsPressed ? 2 : 5;
        var colour = IsHere ? Palette.Cyan : isOffered ? Palette.Text : Palette.Edge.WithAlpha(Interactable ? 0.75f : 0.35f);
        paint.Fill(Box.Around(place, size, size), size, colour);
    }
}
