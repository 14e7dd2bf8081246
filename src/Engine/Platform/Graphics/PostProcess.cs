/*
 * Runs a chain of passes, each of which fills a target or the window with one triangle and a
 * fragment shader. Present makes the glow from ever smaller copies of the scene, then grades the
 * scene, and adds a last pass if edges need smoothing or the sizes differ. Lay and Develop are
 * single passes for other pictures. All of them read the Texture of a target, so drawing to that
 * target must have been ended with Finish.
 */
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Turns the rendered scene into the final picture, with bloom, grading and smooth edges.</summary>
internal sealed class PostProcess(GpuPrograms programs) : IDisposable
{
    private const int Levels = 4;
    /// <summary>
    /// Stands in for a fragment shader with errors. As each pass sets "scene", the picture still
    /// gets through, without the effect.
    /// </summary>
    private const string Copy = "#version 330\nin vec2 uv; out vec4 o; uniform sampler2D scene; void main(){ o=texture(scene,uv); }";

    /// <summary>One triangle that covers the whole picture.</summary>
    private readonly GpuCorners _corners = new(new Vector2(-1, -1), new Vector2(3, -1), new Vector2(-1, 3));
    private readonly GpuTarget[] _down = new GpuTarget[Levels];
    /// <summary>
    /// Separate from the targets in _down, because a pass can't read the target that it draws to.
    /// </summary>
    private readonly GpuTarget[] _up = new GpuTarget[Levels - 1];
    /// <summary>
    /// Also tells whether the other targets exist: Resize makes them all together, and FreeTargets
    /// sets this to null.
    /// </summary>
    private GpuTarget? _graded;

    /// <summary>Draws the scene to the whole window. Width and height are those of the window, in pixels.</summary>
    public void Present(GpuTarget scene, Look look, float glare, RenderQuality quality, float time, int width, int height)
    {
        Rlgl.DisableColorBlend();
        Rlgl.DisableDepthTest();
        Resize(scene);
        var hazy = quality > RenderQuality.Low || look.Blur > 0;
        // Without haze the shader still gets a texture for "glow", but bloom and blur are both 0.
        var glow = hazy ? Glow(scene, look) : scene.Texture;
        // A scene with several samples per pixel has smooth edges already.
        var smooth = look.SmoothEdges && quality == RenderQuality.High && !scene.IsSmooth;

        // If the scene is smaller than the window, it is cheaper to grade it before it is enlarged.
        var inOneGo = !smooth && scene.Width == width && scene.Height == height;
        // A scene of 1280 by 720 in a window of 1920 by 1080 is graded at its own size, then
        // enlarged by the last pass.
        if (inOneGo) UseWindow(width, height);
        else _graded!.Use();
        var grade = Use("Rendering/Grade.frag");
        grade.SetTexture("scene", scene.Texture);
        grade.SetTexture("glow", glow);
        grade.Set("bloom", hazy && look.Blur == 0 ? look.Bloom : 0);
        grade.Set("blur", look.Blur);
        grade.Set("exposure", glare);
        grade.Set("vignette", look.Vignette);
        grade.Set("brightness", look.Brightness);
        grade.Set("shadow", look.Shadow);
        grade.Set("time", time);
        Fill();
        if (!inOneGo)
        {
            UseWindow(width, height);
            var last = Use(smooth ? "Rendering/Smooth.frag" : "Rendering/Copy.frag");
            last.SetTexture("scene", _graded!.Texture);
            last.Set("texel", _graded.Texel);
            Fill();
        }

        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableColorBlend();
    }

    /// <summary>Draws another picture over a finished scene, with this share as its opacity.</summary>
    public void Lay(GpuTarget other, GpuTarget scene, float share)
    {
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthTest();
        // Draws to the merged picture. Use would choose the samples of a smooth scene, which
        // nobody reads after Finish.
        scene.UseFinished();
        var program = Use("Rendering/Dissolve.frag");
        program.SetTexture("scene", other.Texture);
        program.Set("share", share);
        Fill();
        Rlgl.DisableShader();
    }

    /// <summary>Turns what a camera has rendered into a picture for the interface.</summary>
    public void Develop(GpuTarget light, GpuTarget picture)
    {
        Rlgl.DisableColorBlend();
        Rlgl.DisableDepthTest();
        picture.Use();
        Use("Rendering/Develop.frag").SetTexture("scene", light.Texture);
        Fill();
        Rlgl.DisableShader();
        Rlgl.EnableColorBlend();
    }

    public void Dispose()
    {
        FreeTargets();
        _corners.Dispose();
    }

    private uint Glow(GpuTarget scene, Look look)
    {
        var source = scene;
        for (var i = 0; i < Levels; i++)
        {
            _down[i].Use();
            var down = Use("Rendering/Down.frag");
            down.SetTexture("scene", source.Texture);
            down.Set("texel", source.Texel);
            // The threshold of the look counts only in the first pass, and only if there is no
            // blur, which needs the dark parts too.
            down.Set("threshold", i > 0 ? -1 : look.Blur == 0 ? look.BloomThreshold : 0);
            Fill();
            source = _down[i];
        }

        // Goes back up from the smallest copy. With four levels, _up[2] combines _down[2] and
        // _down[3], _up[1] combines _down[1] and _up[2], and _up[0] is the result, a quarter as
        // wide and high as the scene.
        for (var i = Levels - 2; i >= 0; i--)
        {
            _up[i].Use();
            var up = Use("Rendering/Up.frag");
            up.SetTexture("scene", _down[i].Texture);
            up.SetTexture("glow", source.Texture);
            up.Set("texel", source.Texel);
            Fill();
            source = _up[i];
        }

        return source.Texture;
    }

    /// <summary>
    /// The long side of the triangle passes through (1, 1), so the visible square from -1 to 1 lies
    /// inside it and the rest is cut off.
    /// </summary>
    private void Fill()
    {
        _corners.Use();
        Rlgl.DrawVertexArray(0, _corners.Count);
        Rlgl.DisableVertexArray();
    }

    private GpuProgram Use(string fragment)
    {
        // Asked for in each pass, so that a shader is compiled again after its file was saved.
        var program = programs.Get("Rendering/Full.vert", fragment, Copy);
        program.Use();
        return program;
    }

    private static void UseWindow(int width, int height)
    {
        Rlgl.DisableFramebuffer();
        // The passes before may have left the viewport at the size of a small target.
        Rlgl.Viewport(0, 0, width, height);
    }

    private void Resize(GpuTarget scene)
    {
        if (_graded is { } old && old.Width == scene.Width && old.Height == scene.Height) return;
        FreeTargets();
        _graded = new GpuTarget(scene.Width, scene.Height, PixelFormat.UncompressedR8G8B8A8, depth: false);
        var (width, height) = (scene.Width, scene.Height);
        for (var i = 0; i < Levels; i++)
        {
            (width, height) = i == 0 ? (width / 4, height / 4) : (width / 2, height / 2);
            // For 1920 by 1080 the sizes are 480 by 270, 240 by 135, 120 by 67 and 60 by 33. Tiny
            // scenes can reach 0 here, which GpuTarget raises to 1.
            _down[i] = new GpuTarget(width, height, PixelFormat.UncompressedR16G16B16A16, depth: false);
            if (i < Levels - 1) _up[i] = new GpuTarget(width, height, PixelFormat.UncompressedR16G16B16A16, depth: false);
        }
    }

    private void FreeTargets()
    {
        // Covers the first Resize, when the arrays are still empty, and a repeated Dispose.
        if (_graded is null) return;
        foreach (var target in (GpuTarget[])[_graded, .. _down, .. _up]) target.Dispose();
        _graded = null;
    }
}
