namespace Corvamere.Engine;

/// <summary>Shows a sign, a resource's icon or a texture.</summary>
public class Image : Widget
{
    public Sprite? Sprite { get; set; }

    public Gradient Tint { get; set; } = Colour.White;

    /// <summary>The share that is shown, from the left.</summary>
    public float Amount { get; set; } = 1;

    public float Outline { get; set; }

    public Colour OutlineColour { get; set; } = Palette.Ink.WithAlpha(0.8f);

    protected override void Draw(Painter paint)
    {
        if (Sprite is null || Amount <= 0) return;
        if (Amount < 1) paint.Cut(Area with { Width = Area.Width * Amount });
        Sprite.Draw(paint, Area, this);
    }
}
