namespace Corvamere.Engine;

/// <summary>How meshes are drawn: a shader program, its place in the order, and its values.</summary>
public sealed class Material
{
    public required string Name { get; init; }

    public required string VertexShader { get; init; }

    public required string FragmentShader { get; init; }

    /// <summary>Names that are defined while the program is compiled.</summary>
    public IReadOnlyList<string> Defines { get; init; } = [];

    public RenderPass Pass { get; init; } = RenderPass.Solids;

    /// <summary>Order within the pass. Lower numbers are drawn first.</summary>
    public int Order { get; init; }

    /// <summary>
    /// Whether the material hides what is behind it. Other materials have premultiplied alpha: alpha hides the background, and colour is added to it.
    /// </summary>
    public bool Opaque { get; init; }

    /// <summary>Whether instances are drawn from far to near, by the position at the start of <see cref="Instance.A"/>.</summary>
    public bool Sorted { get; init; }

    /// <summary>Whether triangles are hidden when seen from behind.</summary>
    public bool OneSided { get; init; }

    /// <summary>Whether the material is left out at the lowest quality.</summary>
    public bool Detail { get; init; }

    public ShaderValues Values { get; } = new();

    /// <summary>Returns an independent copy, for changing values in one place only.</summary>
    /// <param name="fragmentShader">Replaces the fragment shader.</param>
    public Material Copy(string? fragmentShader = null)
    {
        var copy = new Material
        {
            Name = Name, VertexShader = VertexShader, FragmentShader = fragmentShader ?? FragmentShader, Defines = Defines,
            Pass = Pass, Order = Order, Opaque = Opaque, Sorted = Sorted, OneSided = OneSided, Detail = Detail,
        };
        Values.CopyTo(copy.Values);
        return copy;
    }
}
