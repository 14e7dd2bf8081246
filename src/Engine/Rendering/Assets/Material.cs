namespace Corvamere.Engine;

/// <summary>How meshes are drawn: a shader program, when it runs, and its values.</summary>
public sealed class Material
{
    public required string Name { get; init; }

    /// <summary>Content keys of the two halves of the program.</summary>
    public required string VertexShader { get; init; }

    public required string FragmentShader { get; init; }

    /// <summary>Names that are defined while the program compiles.</summary>
    public IReadOnlyList<string> Defines { get; init; } = [];

    public RenderPass Pass { get; init; } = RenderPass.Solids;

    /// <summary>Within its pass: lower ones first.</summary>
    public int Order { get; init; }

    /// <summary>
    /// Covers what lies behind it. Everything else has premultiplied colour: what its alpha covers goes, what its colour adds stays.
    /// </summary>
    public bool Opaque { get; init; }

    /// <summary>Instances are drawn far to near, by the point that <see cref="Instance.A"/> starts with.</summary>
    public bool Sorted { get; init; }

    /// <summary>Hides triangles that turn their back.</summary>
    public bool OneSided { get; init; }

    /// <summary>Is left out at the lowest quality.</summary>
    public bool Detail { get; init; }

    public ShaderValues Values { get; } = new();

    /// <summary>A material of one's own with the same looks, so that a value can change for it alone.</summary>
    public Material Copy()
    {
        var copy = new Material
        {
            Name = Name, VertexShader = VertexShader, FragmentShader = FragmentShader, Defines = Defines,
            Pass = Pass, Order = Order, Opaque = Opaque, Sorted = Sorted, OneSided = OneSided, Detail = Detail,
        };
        Values.CopyTo(copy.Values);
        return copy;
    }
}
