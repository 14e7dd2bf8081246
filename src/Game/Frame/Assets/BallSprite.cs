namespace Quenvell.UI;

/// <summary>A glossy ball of a <see cref="BallSprite"/>, on a square from -1 to 1 with y down.</summary>
public readonly record struct SpriteBall(float X, float Y, float Radius, Colour Colour);

/// <summary>Glossy balls lit from the upper left: a particle, or the atoms of a compound. The last ball is in front.</summary>
public sealed class BallSprite(params SpriteBall[] balls) : Sprite
{
    public override void Draw(Painter paint, in Box at, Image image)
    {
        var unit = MathF.Min(at.Width, at.Height) / 2;
        foreach (var ball in balls)
        {
            var centre = at.Centre + new Vector2(ball.X, ball.Y) * unit;
            var size = ball.Radius * unit * 2;
            paint.Icon("ball", centre, size, ball.Colour);
            paint.Icon("shine", centre, size, Colour.White);
        }
    }
}
