namespace Quenvell.UI;

/// <summary>The dot of a layer on the scale indicator. A click takes the player to that layer.</summary>
public sealed class LayerStop : Button
{
    /// <summary>Height of the dot's middle above the lower edge.</summary>
    private const float Rise = 21;

    public LayerTypeEnum Target { get; set; }

    /// <summary>Whether the player is in this layer.</summary>
    public bool IsHere { get; set; }

    protected override void Draw(Painter paint)
    {
        // Later layers are larger, and so are their dots.
        var place = new Vector2(Area.Centre.X, Area.Height - Rise);
        var size = 11 + (int)Target * 2.5f;
        if (IsHere) paint.Soft(Box.Around(place, size, size), size, Palette.Cyan.WithAlpha(0.6f), 8, addsLight: true);
        if (IsOffered) size += IsPressed ? 2 : 5;
        var colour = IsHere ? Palette.Cyan : IsOffered ? Palette.Text : Palette.Edge.WithAlpha(Interactable ? 0.75f : 0.35f);
        paint.Fill(Box.Around(place, size, size), size, colour);
    }
}
