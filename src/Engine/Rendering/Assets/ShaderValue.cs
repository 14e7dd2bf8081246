namespace Corvamere.Engine;

public enum ShaderValueKind
{
    Float,
    Vector2,
    Vector3,
    Vector4,
    Int,
    Texture,
}

/// <summary>A value that shaders read by name. The numbers are stored in the format of the graphics card.</summary>
public sealed class ShaderValue(string name, ShaderValueKind kind, int length)
{
    public string Name { get; } = name;

    public ShaderValueKind Kind { get; } = kind;

    public float[] Data { get; } = new float[length];

    public Texture? Texture { get; internal set; }

    /// <summary>Number of elements in an array, or 1 for a single value.</summary>
    public int Count => Kind switch
    {
        ShaderValueKind.Vector2 => Data.Length / 2,
        ShaderValueKind.Vector3 => Data.Length / 3,
        ShaderValueKind.Vector4 => Data.Length / 4,
        _ => Data.Length,
    };
}
