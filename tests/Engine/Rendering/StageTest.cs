/*
 * Checks how a Stage turns sources and cameras into one frame: the order of the draw lists, a
 * failing source, the choice of the main camera and the blending between ticks. Tests add sources
 * or cameras, call Gather with the fraction of the tick that has passed, and look at the result.
 * Source wraps a lambda, so each test can decide what is drawn and count the calls.
 */
using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Engine.Tests;

public sealed class StageTest
{
    private readonly Stage _stage = new(NullLogger<Stage>.Instance);

    [Fact]
    public void Draws_pass_by_pass_whatever_the_sources_order()
    {
        var (glow, ground, late) = (Material("glow", RenderPass.Sprites), Material("ground", RenderPass.Ground), Material("late", RenderPass.Ground, 1));
        _stage.Add(new Source(frame =>
        {
            // The order is wrong on purpose: late has Order 1 and must follow ground within the
            // same pass, and the two separate glow entries must end up in one list with a count of
            // 2.
            foreach (var material in new[] { glow, late, ground, glow }) frame.Add(material, Mesh.Quad, default);
        }));

        var lists = _stage.Gather(1).Lists;

        Assert.Equal(["ground 1", "late 1", "glow 2"], lists.Select(list => $"{list.Material.Name} {list.Count}"));
    }

    [Fact]
    public void A_source_that_fails_is_left_out_of_that_picture_only()
    {
        var (asked, drawn) = (0, 0);
        // The throw comes before the addition is stored, so the first frame leaves only the 1 of
        // the second source. The second frame adds 10 and 1, which makes 12.
        _stage.Add(new Source(_ => drawn += asked++ == 0 ? throw new InvalidOperationException() : 10));
        _stage.Add(new Source(_ => drawn++));

        _stage.Gather(1);
        Assert.Equal(1, drawn);
        _stage.Gather(1);
        Assert.Equal(12, drawn);
    }

    [Fact]
    public void A_camera_that_is_alone_takes_the_screen_until_it_is_switched_off()
    {
        var (world, table, picture) = (new Camera(), new Camera { Order = 5, IsAlone = true }, new Camera { Target = new RenderTexture(8, 8) });
        foreach (var camera in new[] { world, table, picture }) _stage.Add(camera);
        Assert.Equal((table, false, true), (_stage.Main, _stage.Shows(world), _stage.Shows(table)));

        table.Enabled = false;
        Assert.Equal((world, true, false), (_stage.Main, _stage.Shows(world), _stage.Shows(table)));
    }

    [Fact]
    public void What_comes_last_sees_what_the_others_note_in_the_same_frame()
    {
        var (noted, seen) = (0, 0);
        // Added first, so without ComesLast it would see 0.
        _stage.Add(new Source(_ => seen = noted) { ComesLast = true });
        _stage.Add(new Source(_ => noted++));

        _stage.Gather(1);

        Assert.Equal(1, seen);
    }

    [Fact]
    public void A_frame_stands_between_the_last_two_ticks()
    {
        var camera = new Camera();
        _stage.Add(camera);
        // Keeps the position 0 as the start of the tick. A quarter of the way to 10 is then 2.5.
        _stage.BeginTick();
        camera.Position = new Vector3(10, 0, 0);

        Assert.Equal(2.5f, _stage.Gather(0.25f).View.Position.X);
    }

    private static Material Material(string name, RenderPass pass, int order = 0) =>
        new() { Name = name, VertexShader = "", FragmentShader = "", Pass = pass, Order = order };

    private sealed class Source(Action<Frame> draw) : IDrawSource
    {
        public bool ComesLast { get; init; }

        public void Draw(Frame frame) => draw(frame);
    }
}
