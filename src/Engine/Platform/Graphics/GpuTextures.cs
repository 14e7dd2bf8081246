/*
 * Keeps a copy of each used texture on the graphics card and brings it up to date when someone
 * asks for it. Id and Targets both go through Get, which loads what is missing and compares
 * versions. Entries live in a GpuCache, so each request also counts as a use and Sweep frees those
 * without recent ones. An id can change when a texture is replaced, so callers should ask again
 * for each drawing instead of keeping it.
 */
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Textures on the graphics card. They are updated when their pictures change, and freed when they are no longer used.</summary>
internal sealed unsafe class GpuTextures : IDisposable
{
    /// <summary>Uploading a texture clears the active slot. This one is never used by shaders.</summary>
    private const int SpareSlot = 15;

    private readonly GpuCache<Texture, Entry> _entries = new(entry => entry.Free());

    public uint Id(Texture texture) => Get(texture).Id;

    /// <summary>Returns the target to which a camera draws, and the finished picture that shaders read.</summary>
    public (GpuTarget Light, GpuTarget Picture) Targets(RenderTexture texture) => Get(texture).Targets!.Value;

    public void Sweep() => _entries.Sweep();

    public void Dispose() => _entries.Dispose();

    private static PixelFormat FormatOf(Texture texture) => texture.Format switch
    {
        TextureFormat.Rgba16Float => PixelFormat.UncompressedR16G16B16A16,
        TextureFormat.Grey8 => PixelFormat.UncompressedGrayscale,
        _ => PixelFormat.UncompressedR8G8B8A8,
    };

    private static Entry Load(Texture texture)
    {
        // InterfacePainter, for example, may ask for a picture when the signs already occupy slot
        // 0. An upload in that slot would unbind them.
        Rlgl.ActiveTextureSlot(SpareSlot);
        if (texture is RenderTexture)
        {
            var light = new GpuTarget(texture.Width, texture.Height, PixelFormat.UncompressedR16G16B16A16, depth: true, smooth: true);
            var picture = new GpuTarget(texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, depth: false);
            // The id is that of the finished picture, so shaders that use a render texture never
            // read its light directly.
            return new Entry(picture.Texture, (light, picture), texture);
        }

        var format = FormatOf(texture);
        uint id;
        fixed (byte* pixels = texture.Pixels) id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, format, 1);
        var levels = 1;
        if (texture.HasMipmaps) Rlgl.GenTextureMipmaps(id, texture.Width, texture.Height, format, &levels);
        GpuTarget.Filter(id, texture.Repeats, texture.HasMipmaps);
        return new Entry(id, null, texture);
    }

    private Entry Get(Texture texture)
    {
        var entry = _entries.Get(texture, Load);
        if (entry.Version == texture.Version) return entry;
        // New pixels fit into the old texture only if the size is the same: 256 by 256 pixels that
        // become 256 by 128 need a new one. Render textures have targets instead of pixels to
        // upload, so they are made anew.
        if (texture is RenderTexture || texture.Width != entry.Width || texture.Height != entry.Height)
        {
            _entries.Remove(texture);
            return _entries.Get(texture, Load);
        }

        Rlgl.ActiveTextureSlot(SpareSlot);
        fixed (byte* pixels = texture.Pixels) Rlgl.UpdateTexture(entry.Id, 0, 0, texture.Width, texture.Height, FormatOf(texture), pixels);
        // Without this, the same pixels would be uploaded again at each request.
        entry.Version = texture.Version;
        return entry;
    }

    private sealed class Entry(uint id, (GpuTarget Light, GpuTarget Picture)? targets, Texture texture)
    {
        public uint Id { get; } = id;

        public (GpuTarget Light, GpuTarget Picture)? Targets { get; } = targets;

        public int Width { get; } = texture.Width;

        public int Height { get; } = texture.Height;

        public int Version { get; set; } = texture.Version;

        public void Free()
        {
            // The id of a render texture belongs to its picture target, which unloads it, so it
            // must not be unloaded here as well.
            if (Targets is var (light, picture))
            {
                light.Dispose();
                picture.Dispose();
            }
            else
            {
                Rlgl.UnloadTexture(Id);
            }
        }
    }
}
