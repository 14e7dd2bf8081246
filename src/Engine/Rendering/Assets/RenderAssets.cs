namespace Corvamere.Engine;

/// <summary>
/// Materials, meshes and textures by key, such as "Particles/Ball" for the file Particles/Ball.material.json.
/// What is missing or broken is said once, and a plain stand-in takes its place. Any thread may ask, so that they can be read ahead.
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

    /// <summary>Everyone who asks gets the same one: take a <see cref="Material.Copy"/> to change it.</summary>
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

    /// <summary>A saved material shows its new values at once.</summary>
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
