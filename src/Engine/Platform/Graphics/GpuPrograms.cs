namespace Corvamere.Engine;

/// <summary>All shader programs. Each is compiled when it is first used, and again after one of its files was saved.</summary>
internal sealed class GpuPrograms : IDisposable
{
    // Visible, but not in the way.
    private const string FaintGrey = "#version 330\nout vec4 o; void main(){ o=vec4(0.06,0.06,0.09,0.12); }";

    private readonly Dictionary<Material, GpuProgram> _byMaterial = [];
    private readonly Dictionary<(string Vertex, string Fragment, string Defines), GpuProgram> _programs = [];
    private readonly ContentFiles _files;
    private readonly ILogger _logger;

    public GpuPrograms(ContentFiles files, ILogger logger)
    {
        (_files, _logger) = (files, logger);
        files.Changed += Forget;
    }

    public GpuProgram For(Material material) => _byMaterial.TryGetValue(material, out var program)
        ? program
        : _byMaterial[material] = Get(material.VertexShader, material.FragmentShader, FaintGrey, material.Defines);

    /// <param name="vertex">Content key of the vertex shader.</param>
    /// <param name="fragment">Content key of the fragment shader.</param>
    /// <param name="standIn">Source of a shader that replaces a fragment shader with errors.</param>
    /// <param name="defines">Names that are defined during compilation.</param>
    public GpuProgram Get(string vertex, string fragment, string standIn, params IReadOnlyList<string> defines)
    {
        var key = (vertex, fragment, string.Join(' ', defines));
        if (!_programs.TryGetValue(key, out var program))
            _programs[key] = program = GpuProgram.Load(_files, vertex, fragment, defines, standIn, _logger);
        return program;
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
