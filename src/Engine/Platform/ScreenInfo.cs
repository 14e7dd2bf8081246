namespace Corvamere.Engine;

/// <summary>The picture's size in pixels and how many of them make an inch.</summary>
public readonly record struct ScreenInfo(int Width, int Height, float DotsPerInch)
{
    public Vector2 Size => new(Width, Height);
}
