namespace Corvamere.Engine;

public class Image : Widget
{
    public Sprite? Sprite { get; set; }

    public Gradient Tint { get; set; } = Colour.White;

    /// <summary>The visible share of the picture, from the left.</summary>
    public float Amount { get; set; } = 1;

    public float Outline { get; set; }

    public Colour OutlineColour { get; set; } = Palette.Ink.WithAlpha(0.8f);

    public Colour Halo { get; set; }

    protected override void Draw(Painter paint)
    {
        if (Sprite is null || Amount <= 0) return;
        if (Halo.Alpha > 0) paint.Soft(Area.Inset(2), Area.Width, Halo, Area.Width / 2, addsLight: true);
        if (Amount < 1) paint.Cut(Area with { Width = Area.Width * Amount });
        Sprite.Draw(paint, Area, this);
    }
}
