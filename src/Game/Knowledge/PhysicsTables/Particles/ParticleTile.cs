namespace Quenvell.Game;

/// <summary>The symbol of a particle on a tile in the colours of its group.</summary>
public sealed class ParticleTile(string symbol, Gradient group) : Sprite
{
    public override void Draw(Painter paint, in Box at, Image image)
    {
        var side = MathF.Min(at.Width, at.Height);
        var tile = Box.Around(at.Centre, side, side);
        paint.Surface(tile, ElementTile.Plate(side, group));
        paint.Text(symbol, tile.Centre, side * 0.6f, Colour.White, TextAlign.Centre, outline: side * 0.03f, outlineColour: group.Bottom.WithAlpha(0.75f));
    }
}
