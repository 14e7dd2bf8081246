using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Draws the interface over the finished picture of the world.</summary>
internal sealed unsafe class InterfacePainter : IDisposable
{
    private const string StandIn = "#version 330\nflat in vec4 top; out vec4 o; void main(){ o=vec4(top.rgb*top.a,top.a); }";
    private static readonly int Size = Unsafe.SizeOf<Quad>();

    private readonly ContentFiles _files;
    private readonly GpuTextures _textures;
    private readonly ILogger _logger;
    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly uint _corners;
    private readonly GpuStream<Quad> _quads = new();
    private readonly Matrix4x4[] _spaces = new Matrix4x4[InterfacePicture.MostSpaces];
    private GpuProgram? _program;

    public InterfacePainter(ContentFiles files, GpuTextures textures, ILogger logger)
    {
        (_files, _textures, _logger) = (files, textures, logger);
        files.Changed += Forget;
        Rlgl.EnableVertexArray(_array);
        Span<float> corners = [0, 0, 0, 1, 1, 1, 0, 0, 1, 1, 1, 0];
        fixed (float* data = corners) _corners = Rlgl.LoadVertexBuffer(data, corners.Length * sizeof(float), false);
        Rlgl.SetVertexAttribute(0, 2, Rlgl.FLOAT, false, 0, 0);
        Rlgl.EnableVertexAttribute(0);
        Rlgl.DisableVertexArray();
    }

    public void Draw(InterfacePicture picture)
    {
        if (picture.Quads.IsEmpty) return;
        _program ??= GpuProgram.Load(_files, "Interface/Quad.vert", "Interface/Quad.frag", [], StandIn, _logger);
        if (!_program.Works) return;
        var buffer = _quads.Send(picture.Quads);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        foreach (ref readonly var run in picture.Runs)
        {
            if (run.Count == 0) continue;
            _program.Use();
            for (var i = 0; i < run.Spaces; i++) _spaces[i] = Matrix4x4.Transpose(picture.Spaces[run.FirstSpace + i]);
            _program.Set("spaces", _spaces.AsSpan(0, run.Spaces));
            if (picture.Signs is not null) _program.SetTexture("signs", _textures.Id(picture.Signs));
            if (run.Picture is not null) _program.SetTexture("picture", _textures.Id(run.Picture));
            Rlgl.EnableVertexArray(_array);
            Rlgl.EnableVertexBuffer(buffer);
            SetInstances(run.First * Size);
            Rlgl.DrawVertexArrayInstanced(0, 6, run.Count);
            Rlgl.DisableVertexArray();
        }

        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
    }

    public void Dispose()
    {
        _files.Changed -= Forget;
        _program?.Dispose();
        _quads.Dispose();
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_corners);
    }

    /// <summary>Four vectors, the space, then the colours as bytes: the layout of <see cref="Quad"/>.</summary>
    private static void SetInstances(int start)
    {
        for (var i = 0; i < 4; i++) Set(1 + i, 4, Rlgl.FLOAT, false, start + i * 16);
        Set(5, 1, Rlgl.FLOAT, false, start + 64);
        for (var i = 0; i < 3; i++) Set(6 + i, 4, Rlgl.UNSIGNED_BYTE, true, start + 68 + i * 4);
    }

    private static void Set(int place, int numbers, int type, bool normalized, int offset)
    {
        Rlgl.SetVertexAttribute((uint)place, numbers, type, normalized, Size, offset);
        Rlgl.EnableVertexAttribute((uint)place);
        Rlgl.SetVertexAttributeDivisor((uint)place, 1);
    }

    private void Forget(string file)
    {
        if (_program?.Keys.Contains(file) != true) return;
        _program.Dispose();
        _program = null;
    }
}
