/*
 * Draws the quads of an InterfacePicture as instances of one unit square. Draw sends all quads to
 * the card at once, then makes one draw call per run, with the run's own spaces and picture.
 * Blending and the order of runs put later ones on top, as there is no depth test.
 */
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Draws the interface on top of the finished picture of the world.</summary>
internal sealed class InterfacePainter(GpuPrograms programs, GpuTextures textures) : IDisposable
{
    private const string StandIn = "#version 330\nflat in vec4 top; out vec4 o; void main(){ o=vec4(top.rgb*top.a,top.a); }";
    private static readonly int Size = Unsafe.SizeOf<Quad>();

    /// <summary>
    /// Two triangles that share the diagonal from (0, 0) to (1, 1).
    /// </summary>
    private readonly GpuCorners _corners = new(Vector2.Zero, Vector2.UnitY, Vector2.One, Vector2.Zero, Vector2.One, Vector2.UnitX);
    private readonly GpuStream<Quad> _quads = new();
    /// <summary>
    /// Reused by all runs, so a run can have at most MostSpaces spaces.
    /// </summary>
    private readonly Matrix4x4[] _spaces = new Matrix4x4[InterfacePicture.MostSpaces];

    public void Draw(InterfacePicture picture)
    {
        if (picture.Quads.IsEmpty) return;
        var program = programs.Get("Interface/Quad.vert", "Interface/Quad.frag", StandIn);
        if (!program.Works) return;
        var buffer = _quads.Send(picture.Quads);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        foreach (ref readonly var run in picture.Runs)
        {
            if (run.Count == 0) continue;
            // Needed for each run, because it restarts the texture slots at 0.
            program.Use();
            for (var i = 0; i < run.Spaces; i++) _spaces[i] = Matrix4x4.Transpose(picture.Spaces[run.FirstSpace + i]);
            program.Set("spaces", _spaces.AsSpan(0, run.Spaces));
            if (picture.Signs is not null) program.SetTexture("signs", textures.Id(picture.Signs));
            if (run.Picture is not null) program.SetTexture("picture", textures.Id(run.Picture));
            _corners.Use();
            // Attributes refer to the buffer that is bound when they are set, so this must precede
            // SetInstances.
            Rlgl.EnableVertexBuffer(buffer);
            SetInstances(run.First * Size);
            Rlgl.DrawVertexArrayInstanced(0, _corners.Count, run.Count);
            Rlgl.DisableVertexArray();
        }

        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
    }

    public void Dispose()
    {
        _quads.Dispose();
        _corners.Dispose();
    }

    /// <summary>Sets the layout of <see cref="Quad"/>: four vectors, the space, then the colours as bytes.</summary>
    private static void SetInstances(int start)
    {
        for (var i = 0; i < 4; i++) Set(1 + i, 4, Rlgl.FLOAT, false, start + i * 16);
        Set(5, 1, Rlgl.FLOAT, false, start + 64);
        // Attribute 8, the third colour, starts at 68 + 2 * 4 = 76 bytes into the quad.
        for (var i = 0; i < 4; i++) Set(6 + i, 4, Rlgl.UNSIGNED_BYTE, true, start + 68 + i * 4);
    }

    private static void Set(int place, int numbers, int type, bool normalized, int offset)
    {
        Rlgl.SetVertexAttribute((uint)place, numbers, type, normalized, Size, offset);
        Rlgl.EnableVertexAttribute((uint)place);
        // Moves on once per quad instead of once per corner.
        Rlgl.SetVertexAttributeDivisor((uint)place, 1);
    }
}
