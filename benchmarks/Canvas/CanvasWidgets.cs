/*
 * Builds a canvas from a temporary content folder and times its ticks and the gathering of its
 * quads. Run writes the layout file, opens an application on the folder and hands it to Measure.
 * Binds gives the application the stage held here, so that Measure can call Gather on it directly.
 */
using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Benchmarks;

/// <summary>What does a canvas with 500 widgets cost when nothing changes, and when one text changes?</summary>
public sealed class CanvasWidgets : IBenchmark, IBindsInstaller
{
    private const string Row = """
        <Panel radius="12" fill="120C36 171045" border="1"><Image sprite="crate" size="28 28"/>
        <Label text="Storage &lt;b&gt;12.4k&lt;/b&gt;" size="200 27"/><Gauge offset="200 4" size="190 20" value="0.5" filling="Cyan"/></Panel>
        """;

    /// <summary>
    /// A row has four widgets, the panel, image, label and gauge, so 125 rows make the 500.
    /// </summary>
    private const int Rows = 125;

    private readonly Stage _stage = new(NullLogger<Stage>.Instance);

    public void Binds(Bindings bind) => bind.Given(_stage);

    public void Run(Report report)
    {
        var folder = Directory.CreateTempSubdirectory("canvas");
        try
        {
            Directory.CreateDirectory(Path.Combine(folder.FullName, "Interface"));
            File.Copy(new ContentFiles(Path.Combine(AppContext.BaseDirectory, "content")).PathOf(Atlas.Key), Path.Combine(folder.FullName, Atlas.Key));
            File.WriteAllText(
                Path.Combine(folder.FullName, "Rows.xml"),
                $"<Canvas><GridLayout anchor='Fill' columns='4' cell='395 27'>{string.Concat(Enumerable.Repeat(Row, Rows))}</GridLayout></Canvas>");
            // Disposed at the end of the try block, before the finally block deletes the folder
            // that it was opened on.
            using var game = new Application(new ApplicationOptions
            {
                ContentFolder = folder.FullName,
                Installers = [this],
                Logging = NullLoggerFactory.Instance,
            });
            Measure(report, game);
        }
        finally
        {
            folder.Delete(true);
        }
    }

    private void Measure(Report report, Application game)
    {
        SceneObject board = null!;
        game.Run(() => board = game.Get<Templates>().Create("Rows.xml", game.Get<Scenes>().Root));
        // The path follows the XML: the grid, its first panel, then the label after the image.
        // Reordering the widgets in Row makes the cast fail.
        var label = (Label)board.Children[0].Children[0].Children[1];
        var texts = new[] { "Storage <b>12.4k</b>", "Storage <b>12.5k</b>" };
        var next = 0;
        // The namespace is written out because the method Measure hides the class of that name.
        // The times are in seconds, in the order of the actions.
        var times = Benchmarks.Measure.Medians(
            3000,
            game.Tick,
            () =>
            {
                label.Text = texts[next++ % 2];
                game.Tick();
            },
            () => _stage.Gather(1));
        report.Add("a tick, nothing changes", times[0] * 1000, "ms", 0.5);
        report.Add("a tick, one text changes", times[1] * 1000, "ms", 0.5);
        report.Add("laying down all quads for a frame", times[2] * 1000, "ms", 0.5);
        report.Add("allocated by a tick with its frame", Benchmarks.Measure.Allocations(100, () =>
        {
            game.Tick();
            _stage.Gather(1);
        }), "bytes", 0);
    }
}
