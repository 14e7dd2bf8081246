/*
 * Draws one frame of the stage in a fixed order. Draw makes the painters at its first call,
 * gathers the frame, and has WorldPainter draw the cameras that have a target of their own. The
 * cameras that the stage shows are then drawn together into one scene target, which PostProcess
 * presents before the interface is drawn. The painters share the shaders and textures, so Dispose
 * releases those last.
 */
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Draws the stage into the window, which must be open by then.</summary>
internal sealed class RaylibRenderer(ContentFiles files, ILogger logger) : IRenderer, IDisposable
{
    private readonly GpuPrograms _programs = new(files, logger);
    private readonly GpuTextures _textures = new();
    private WorldPainter? _world;
    private PostProcess? _post;
    private InterfacePainter? _interface;
    private GpuTarget? _scene;

    public RenderQuality Quality { get; set; } = RenderQuality.High;

    public void Draw(Stage stage, float part)
    {
        var world = _world ??= new WorldPainter(_programs, _textures);
        var post = _post ??= new PostProcess(_programs);
        var layout = _interface ??= new InterfacePainter(_programs, _textures);
        var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        stage.Screen = new Vector2(width, height);
        var frame = stage.Gather(part);
        world.SkipsDetails = Quality == RenderQuality.Low;

        foreach (var camera in stage.Cameras)
        {
            if (camera is not { Enabled: true, Target: { } target }) continue;
            var (light, picture) = _textures.Targets(target);
            light.Use();
            Clear();
            world.Draw(stage, frame, camera.ViewBetween(part), camera.LayerMask);
            post.Develop(light, picture);
        }

        var scene = SceneFor(width, height);
        scene.Use();
        // The scene is cleared once for all its cameras, so a later camera is drawn over the
        // colours and depth that earlier ones left.
        Clear();
        foreach (var camera in stage.Cameras)
        {
            if (stage.Shows(camera)) world.Draw(stage, frame, camera.ViewBetween(part), camera.LayerMask);
        }

        post.Present(scene, stage.Look, Quality, (float)frame.Time, width, height);
        layout.Draw(frame.Interface);
        world.Sweep();
        _textures.Sweep();
    }

    public void Dispose()
    {
        _scene?.Dispose();
        _interface?.Dispose();
        _post?.Dispose();
        _world?.Dispose();
        _textures.Dispose();
        _programs.Dispose();
    }

    private static void Clear()
    {
        // OpenGL clears the depth buffer only while depth writes are on, and earlier drawing may
        // have turned them off.
        Rlgl.EnableDepthMask();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>
    /// Keeps the target until the window or the quality changes its size. Fractions are cut off:
    /// 1366 x 768 at medium quality gives 1024 x 576.
    /// </summary>
    private GpuTarget SceneFor(int width, int height)
    {
        var scale = Quality switch { RenderQuality.Low => 0.5f, RenderQuality.Medium => 0.75f, _ => 1 };
        var (w, h) = ((int)(width * scale), (int)(height * scale));
        if (_scene is { } scene && scene.Width == w && scene.Height == h) return scene;
        _scene?.Dispose();
        return _scene = new GpuTarget(w, h, PixelFormat.UncompressedR16G16B16A16, true);
    }
}
