namespace Corvamere.Engine;

/// <summary>The programs of all materials, each compiled once and again when one of its files is saved.</summary>
internal sealed class GpuPrograms : IDisposable
{
    // Faint and grey: seen, but not in the way.
    private const string StandIn = "#version 330\nout vec4 o; void main(){ o=vec4(0.06,0.06,0.09,0.12); }";

    private readonly Dictionary<Material, GpuProgram> _byMaterial = [];
    private readonly Dictionary<(string Vertex, string Fragment, string Defines), GpuProgram> _programs = [];
    private readonly ContentFiles _files;
    private readonly ILogger _logger;

    public GpuPrograms(ContentFiles files, ILogger logger)
    {
        (_files, _logger) = (files, logger);
        files.Changed += Forget;
    }

    public GpuProgram For(Material material)
    {
        if (_byMaterial.TryGetValue(material, out var program)) return program;
        var key = (material.VertexShader, material.FragmentShader, string.Join(' ', material.Defines));
        if (!_programs.TryGetValue(key, out program))
        {
            program = GpuProgram.Load(_files, material.VertexShader, material.FragmentShader, material.Defines, StandIn, _logger);
            _programs[key] = program;
        }

        return _byMaterial[material] = program;
    }

    public void Dispose()
    {
        _files.Changed -= Forget;
        foreach (var program in _programs.Values) program.Dispose();
    }

    private void Forget(string file)
    {
        foreach (var (key, program) in _programs.Where(pair => pair.Value.Keys.Contains(file)).ToArray())
        {
            program.Dispose();
            _programs.Remove(key);
            foreach (var material in _byMaterial.Where(pair => pair.Value == program).Select(pair => pair.Key).ToArray()) _byMaterial.Remove(material);
        }
    }
}
