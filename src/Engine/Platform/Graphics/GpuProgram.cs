/*
 * Compiles and links a vertex and a fragment shader, and passes values to the result by uniform
 * name. Load always returns an object, even after errors, so callers check Works where it matters.
 * Use must come before the Set methods, because these act on the program that is enabled and take
 * texture slots in order from the last Use. GpuPrograms compares Keys with the files that change,
 * to know when to dispose a program and load it again.
 */
using System.Text;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>A compiled shader program that takes its values by name.</summary>
internal sealed unsafe class GpuProgram : IDisposable
{
    private const int VertexStage = 0x8B31;
    private const int FragmentStage = 0x8B30;

    private readonly Dictionary<string, int> _places = [];
    private uint _id;
    private int _textures;

    private GpuProgram(uint id, IReadOnlySet<string> keys) => (_id, Keys) = (id, keys);

    /// <summary>The files whose change makes it old.</summary>
    public IReadOnlySet<string> Keys { get; }

    public bool Works => _id != 0;

    /// <summary>Compiles a program. What is wrong is said once, and the stand-in takes the place of the fragment shader.</summary>
    public static GpuProgram Load(ContentFiles files, string vertexKey, string fragmentKey, IReadOnlyList<string> defines, string standIn, ILogger logger)
    {
        // Both keys are in the set before anything is read. A program whose files can't be read is
        // thus still forgotten, and tried again, when one of them is saved.
        var keys = new HashSet<string> { vertexKey, fragmentKey };
        var vertex = Stage(files, vertexKey, defines, VertexStage, keys, logger);
        var fragment = Stage(files, fragmentKey, defines, FragmentStage, keys, logger);
        // Only the fragment stage has a replacement. Without a vertex shader the id becomes 0 and
        // Works is false.
        if (fragment == 0) fragment = Compile(standIn, FragmentStage);
        return new GpuProgram(vertex == 0 ? 0 : Rlgl.LoadShaderProgram(vertex, fragment), keys);
    }

    public void Use()
    {
        // Slots are handed out from 0 again, so textures from before this call must be set anew.
        _textures = 0;
        Rlgl.EnableShader(_id);
    }

    public void Set(ShaderValues values, GpuTextures textures)
    {
        foreach (var value in values.All)
        {
            var place = Place(value.Name);
            if (place < 0) continue;
            // The id is fetched before a slot is chosen, because Id may upload the texture and
            // switch the active slot while doing so.
            if (value.Kind == ShaderValueKind.Texture) Set(place, textures.Id(value.Texture!));
            else fixed (float* data = value.Data) Rlgl.SetUniform(place, data, (int)TypeOf(value.Kind), value.Count);
        }
    }

    public void Set(string name, float value)
    {
        var place = Place(name);
        if (place >= 0) Rlgl.SetUniform(place, &value, (int)ShaderUniformDataType.Float, 1);
    }

    public void Set(string name, Vector2 value)
    {
        var place = Place(name);
        if (place >= 0) Rlgl.SetUniform(place, &value, (int)ShaderUniformDataType.Vec2, 1);
    }

    public void Set(string name, Vector3 value)
    {
        var place = Place(name);
        if (place >= 0) Rlgl.SetUniform(place, &value, (int)ShaderUniformDataType.Vec3, 1);
    }

    public void Set(string name, in Matrix4x4 value)
    {
        var place = Place(name);
        // .NET keeps a translation in the last row and raylib in the last column, hence the
        // transposition.
        if (place >= 0) Rlgl.SetUniformMatrix(place, Matrix4x4.Transpose(value));
    }

    /// <summary>
    /// Unlike the overload for a single matrix, this one uploads the matrices as they are, so the
    /// caller must have transposed them.
    /// </summary>
    public void Set(string name, ReadOnlySpan<Matrix4x4> transposed)
    {
        var place = Place(name);
        if (place >= 0) fixed (Matrix4x4* data = transposed) Rlgl.SetUniformMatrices(place, data, transposed.Length);
    }

    public void SetTexture(string name, uint texture)
    {
        var place = Place(name);
        if (place >= 0) Set(place, texture);
    }

    public void Dispose()
    {
        if (_id != 0) Rlgl.UnloadShaderProgram(_id);
        // With the id at 0, a second call does nothing and Works turns false.
        _id = 0;
    }

    /// <summary>
    /// Adds the files it has read to the keys. Unreadable content and failed compilation both end
    /// in a log entry and the result 0, so Load needs only one check.
    /// </summary>
    private static uint Stage(ContentFiles files, string key, IReadOnlyList<string> defines, int type, HashSet<string> keys, ILogger logger)
    {
        try
        {
            var source = ShaderText.Read(files, key, defines);
            keys.UnionWith(source.Keys);
            var id = Compile(source.Text, type);
            if (id == 0) logger.LogError("{Shader} does not compile. Files by number: {Files}", key, string.Join(", ", source.Keys));
            return id;
        }
        catch (ContentException exception)
        {
            logger.LogError("{Shader} can't be used: {Reason}", key, exception.Message);
            return 0;
        }
    }

    private static uint Compile(string text, int type)
    {
        // The native side reads up to a zero byte, which C# strings don't bring along.
        fixed (byte* bytes = Encoding.UTF8.GetBytes(text + '\0')) return Rlgl.CompileShader((sbyte*)bytes, type);
    }

    private static ShaderUniformDataType TypeOf(ShaderValueKind kind) => kind switch
    {
        ShaderValueKind.Float => ShaderUniformDataType.Float,
        ShaderValueKind.Vector2 => ShaderUniformDataType.Vec2,
        ShaderValueKind.Vector3 => ShaderUniformDataType.Vec3,
        ShaderValueKind.Vector4 => ShaderUniformDataType.Vec4,
        _ => ShaderUniformDataType.Int,
    };

    private void Set(int place, uint texture)
    {
        // The uniform receives the number of the slot, not the id of the texture. The first
        // texture after Use gets slot 0, the next slot 1.
        var slot = _textures++;
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Rlgl.SetUniform(place, &slot, (int)ShaderUniformDataType.Int, 1);
    }

    private int Place(string name)
    {
        // A name that the program doesn't have is remembered too, with a negative place, and the
        // setters skip it. Shaders may therefore leave out values that callers set.
        if (_places.TryGetValue(name, out var place)) return place;
        fixed (byte* bytes = Encoding.UTF8.GetBytes(name + '\0')) place = Rlgl.GetLocationUniform(_id, (sbyte*)bytes);
        return _places[name] = place;
    }
}
