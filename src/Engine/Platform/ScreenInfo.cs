namespace Corvamere.Engine;

/// <summary>Size of the screen in pixels, and pixels per inch.</summary>
public readonly record struct ScreenInfo(int Width, int Height, float DotsPerInch)
{
    public Vector2 Size => new(Width, Height);
}
