/*
 * Turns a frame's instance lists into draw calls for one camera. Collect packs the instances of
 * the lists that this camera shows into one array, which goes to the GPU in one piece. Each list
 * then draws its own range of that buffer with the shader, states and values of its material.
 * Meshes get a GPU copy when they are first drawn, kept in a cache. The caller must have chosen
 * and cleared the render target.
 */
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Draws what a frame holds as one camera sees it.</summary>
internal sealed class WorldPainter(GpuPrograms programs, GpuTextures textures) : IDisposable
{
    private const int FrontFaces = 0;

    private readonly GpuCache<Mesh, GpuMesh> _meshes = new(mesh => mesh.Dispose());
    private readonly GpuStream<Instance> _stream = new();
    private Instance[] _instances = new Instance[4096];
    private readonly List<(InstanceList List, int First)> _visible = [];

    /// <summary>Leaves out what <see cref="Material.Detail"/> marks.</summary>
    public bool SkipsDetails { get; set; }

    public void Draw(Stage stage, Frame frame, in CameraView view, uint layers)
    {
        var count = Collect(frame, view, layers);
        if (count == 0) return;
        var buffer = _stream.Send(_instances.AsSpan(0, count));
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        // EnableBackfaceCulling only turns culling on. Which side is dropped is chosen here.
        Rlgl.SetCullFace(FrontFaces);
        foreach (var (list, first) in _visible)
        {
            var program = programs.For(list.Material);
            if (!program.Works) continue;
            SetStates(list.Material);
            program.Use();
            program.Set("viewProjection", view.Matrix);
            program.Set("eye", view.Position);
            program.Set("cameraRight", view.Right);
            program.Set("cameraUp", view.Up);
            program.Set("cameraForward", view.Forward);
            program.Set("haze", frame.Haze);
            program.Set("time", (float)frame.Time);
            program.Set(stage.Values, textures);
            program.Set(list.Material.Values, textures);
            MeshOf(list.Mesh).Draw(buffer, first, list.Count);
        }

        ResetStates();
    }

    public void Sweep() => _meshes.Sweep();

    public void Dispose()
    {
        _meshes.Dispose();
        _stream.Dispose();
    }

    private static void SetStates(Material material)
    {
        // Solids test and write depth. Ground does neither, so its lists cover each other in the
        // order of the frame. Other passes are hidden by solids in front of them, but leave no
        // depth for what follows.
        var solid = material.Pass == RenderPass.Solids;
        if (material.Opaque) Rlgl.DisableColorBlend();
        else Rlgl.EnableColorBlend();
        if (material.Pass == RenderPass.Ground) Rlgl.DisableDepthTest();
        else Rlgl.EnableDepthTest();
        if (solid) Rlgl.EnableDepthMask();
        else Rlgl.DisableDepthMask();
        if (material.OneSided) Rlgl.EnableBackfaceCulling();
        else Rlgl.DisableBackfaceCulling();
    }

    private static void ResetStates()
    {
        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableColorBlend();
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
    }

    /// <summary>Puts all instances that the camera shows one behind another, and returns their number.</summary>
    private int Collect(Frame frame, in CameraView view, uint layers)
    {
        _visible.Clear();
        var count = 0;
        foreach (var list in frame.Lists)
        {
            // A layer is a bit number from 0 to 31. If layers is 5, binary 101, lists on layers 0
            // and 2 are shown and those on layer 1 are not.
            if (list.Count == 0 || (layers >> list.Layer & 1) == 0 || (SkipsDetails && list.Material.Detail)) continue;
            if (list.Material.Sorted) list.SortFrom(view.Position, view.Forward);
            // Resizing keeps what was collected so far. With 4000 instances in place, a list of
            // 200 exceeds 4096, so the array grows to 8400.
            if (_instances.Length < count + list.Count) Array.Resize(ref _instances, (count + list.Count) * 2);
            list.Items.CopyTo(_instances.AsSpan(count));
            _visible.Add((list, count));
            count += list.Count;
        }

        return count;
    }

    private GpuMesh MeshOf(Mesh mesh)
    {
        // A changed version means that the GPU copy is outdated. It must be removed first, or the
        // second Get would return it again.
        var found = _meshes.Get(mesh, static m => new GpuMesh(m));
        if (found.Version == mesh.Version) return found;
        _meshes.Remove(mesh);
        return _meshes.Get(mesh, static m => new GpuMesh(m));
    }
}
