namespace Corvamere.Engine;

/// <summary>A texture to which a camera draws.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height, TextureFormat.Rgba8, null)
{
    public void Resize(int width, int height)
    {
        if (width == Width && height == Height) return;
        (Width, Height) = (width, height);
        Changed();
    }
}
