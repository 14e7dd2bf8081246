namespace Corvamere.Engine;

/// <summary>What a shader value is made of.</summary>
public enum ShaderValueKind
{
    Float,
    Vector2,
    Vector3,
    Vector4,
    Int,
    Texture,
}

/// <summary>A value that shaders read under its name; the numbers lie as the graphics card wants them.</summary>
public sealed class ShaderValue(string name, ShaderValueKind kind, int length)
{
    public string Name { get; } = name;

    public ShaderValueKind Kind { get; } = kind;

    public float[] Data { get; } = new float[length];

    public Texture? Texture { get; internal set; }

    /// <summary>How many elements an array has, 1 for a single value.</summary>
    public int Count => Kind switch
    {
        ShaderValueKind.Vector2 => Data.Length / 2,
        ShaderValueKind.Vector3 => Data.Length / 3,
        ShaderValueKind.Vector4 => Data.Length / 4,
        _ => Data.Length,
    };
}
