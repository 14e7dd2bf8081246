using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Draws the stage into the window.</summary>
internal sealed class RaylibRenderer : IRenderer, IDisposable
{
    private readonly GpuTextures _textures = new();
    private readonly WorldPainter _world;
    private readonly PostProcess _post;
    private readonly InterfacePainter _interface;
    private GpuTarget? _scene;

    public RaylibRenderer(ContentFiles files, ILogger logger)
    {
        _world = new WorldPainter(files, _textures, logger);
        _post = new PostProcess(files, logger);
        _interface = new InterfacePainter(files, _textures, logger);
    }

    public RenderQuality Quality { get; set; } = RenderQuality.High;

    public void Draw(Stage stage, float part)
    {
        var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        stage.Screen = new Vector2(width, height);
        var frame = stage.Gather(part);
        _world.SkipsDetails = Quality == RenderQuality.Low;

        foreach (var camera in stage.Cameras)
        {
            if (camera is { Enabled: true, Target: { } target }) DrawTo(target, stage, frame, camera.ViewBetween(part), camera.LayerMask);
        }

        var scene = SceneFor(width, height);
        scene.Use();
        Clear();
        foreach (var camera in stage.Cameras)
        {
            if (camera is { Enabled: true, Target: null }) _world.Draw(stage, frame, camera.ViewBetween(part), camera.LayerMask);
        }

        _post.Present(scene, stage.Look, Quality, (float)frame.Time, width, height);
        _interface.Draw(frame.Interface);
        _world.Sweep();
        _textures.Sweep();
    }

    public void Dispose()
    {
        _scene?.Dispose();
        _post.Dispose();
        _interface.Dispose();
        _world.Dispose();
        _textures.Dispose();
    }

    private static void Clear()
    {
        Rlgl.EnableDepthMask();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    private void DrawTo(RenderTexture texture, Stage stage, Frame frame, in CameraView view, uint layers)
    {
        var (light, picture) = _textures.Targets(texture);
        light.Use();
        Clear();
        _world.Draw(stage, frame, view, layers);
        _post.Develop(light, picture);
    }

    private GpuTarget SceneFor(int width, int height)
    {
        var scale = Quality switch { RenderQuality.Low => 0.5f, RenderQuality.Medium => 0.75f, _ => 1 };
        var (w, h) = ((int)(width * scale), (int)(height * scale));
        if (_scene is { } scene && scene.Width == w && scene.Height == h) return scene;
        _scene?.Dispose();
        return _scene = new GpuTarget(w, h, PixelFormat.UncompressedR16G16B16A16, true);
    }
}
