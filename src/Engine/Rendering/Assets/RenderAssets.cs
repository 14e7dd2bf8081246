namespace Corvamere.Engine;

/// <summary>
/// Materials, meshes and textures, found by keys such as "Particles/Ball" for the file Particles/Ball.material.json. Missing or broken files are logged once
/// and replaced by a simple stand-in. Can be used on any thread, so that assets can be loaded ahead.
/// </summary>
public sealed class RenderAssets
{
    private readonly Dictionary<string, Material> _materials = [];
    private readonly Dictionary<string, Mesh> _meshes = [];
    private readonly Dictionary<string, Texture> _textures = [];
    private readonly ContentFiles _files;
    private readonly ILogger _logger;
    private readonly Lock _lock = new();

    public RenderAssets(ContentFiles files, ILogger<RenderAssets> logger)
    {
        (_files, _logger) = (files, logger);
        files.Changed += Refresh;
    }

    /// <summary>All callers get the same material. Use <see cref="Engine.Material.Copy"/> to change it for one of them.</summary>
    public Material Material(string key) => Get(_materials, key, MaterialFile.Extension, Read, StandIns.Material);

    public Mesh Mesh(string key) => Get(_meshes, key, MeshFile.Extension, file => _files.Shared(file, MeshFile.Read), _ => StandIns.Mesh);

    public Texture Texture(string key) => Get(_textures, key, TextureFile.Extension, file => _files.Shared(file, TextureFile.Read), _ => StandIns.Texture);

    private T Get<T>(Dictionary<string, T> known, string key, string extension, Func<string, T> read, Func<string, T> standIn)
    {
        lock (_lock)
        {
            if (known.TryGetValue(key, out var found)) return found;
            try
            {
                found = read(key + extension);
            }
            catch (Exception exception) when (exception is ContentException or InvalidDataException or EndOfStreamException)
            {
                _logger.LogError("{Key} can't be drawn as it should: {Reason}", key, exception.Message);
                found = standIn(key);
            }

            return known[key] = found;
        }
    }

    private Material Read(string file) => MaterialFile.Read(file, _files.Text(file), Texture);

    /// <summary>Updates the values of a material whose file was saved.</summary>
    private void Refresh(string file)
    {
        if (!file.EndsWith(MaterialFile.Extension, StringComparison.Ordinal)) return;
        Material? material;
        lock (_lock) material = _materials.GetValueOrDefault(file[..^MaterialFile.Extension.Length]);
        if (material is null) return;
        try
        {
            Read(file).Values.CopyTo(material.Values);
        }
        catch (ContentException exception)
        {
            _logger.LogError("{Reason}", exception.Message);
        }
    }
}
