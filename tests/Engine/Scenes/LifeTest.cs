/*
 * Follows objects through their whole life and compares the order of the lifecycle calls. Each
 * Diary writes its calls into the one DiaryPages that the installer binds, and the tests read and
 * clear that same list. One test walks a single object through the steps of Lives; the other adds
 * components and children from code and expects them to be set up as if they came from content.
 */
namespace Corvamere.Engine.Tests;

/// <summary>Records every lifecycle call.</summary>
public sealed class Diary : SceneComponent
{
    [Service] private readonly DiaryPages _pages = null!;

    public string Writer { get; set; } = "";

    protected override void Created()
    {
        // Children must have their services before the parent's Created runs, so that a parent can
        // use them there. This needs a Diary on each direct child of an object that has one.
        Assert.All(Object.Children, static child => Assert.NotNull(child.Get<Diary>()!._pages));
        Write("created");
    }

    protected override void Enabled() => Write("enabled");

    protected override void Started() => Write("started");

    protected override void Updated() => Write("updated");

    protected override void Disabled() => Write("disabled");

    protected override void Destroyed() => Write("destroyed");

    private void Write(string what) => _pages.Lines.Add($"{Writer} {what}");
}

public sealed class DiaryPages
{
    public List<string> Lines { get; } = [];
}

public sealed class LifeTest : IDisposable
{
    /// <summary>
    /// The steps run in order on one object, and each expects only the lines that it adds itself.
    /// "b" starts hidden, so it is created with "a" but enabled by the first "show" and started in
    /// the tick after that; the second "show" changes nothing. Being shown again enables without
    /// starting again. "destroy" disables only "a", because "b" is hidden by then, and Destroyed
    /// waits for the next tick.
    /// </summary>
    private static readonly (string Step, string Expected)[] Lives =
    [
        ("create", "a created, b created, a enabled"),
        ("tick", "a started, a updated"),
        ("show", "b enabled"),
        ("show", ""),
        ("tick", "a updated, b started, b updated"),
        ("hide root", "a disabled, b disabled"),
        ("tick", ""),
        ("show root", "a enabled, b enabled"),
        ("hide", "b disabled"),
        ("tick", "a updated"),
        ("destroy", "a disabled"),
        ("tick", "a destroyed, b destroyed"),
    ];

    private readonly TestApplication _app;

    public LifeTest() => _app = new TestApplication(
        new()
        {
            ["Pair.xml"] = """
                <SceneObject>
                  <Diary writer="a"/>
                  <SceneObject name="Hidden" active="false"><Diary writer="b"/></SceneObject>
                </SceneObject>
                """,
        },
        new DiaryInstaller());

    public void Dispose() => _app.Dispose();

    [Fact]
    public void An_object_made_at_run_time_lives_in_this_order()
    {
        SceneObject made = null!;
        foreach (var (step, expected) in Lives)
        {
            var pages = _app.Game.Get<DiaryPages>().Lines;
            pages.Clear();
            if (step == "create") made = _app.Create("Pair.xml");
            else if (step == "tick") _app.Play();
            else if (step == "destroy") made.Destroy();
            else (step.EndsWith("root", StringComparison.Ordinal) ? made : made.Children[0]).Active = step.StartsWith("show", StringComparison.Ordinal);
            // The step stands on both sides, so it can't fail the comparison but shows in the
            // message where the life went wrong.
            Assert.Equal((step, expected), (step, string.Join(", ", pages)));
        }

        Assert.True(made.Destroyed);
        Assert.Empty(_app.Log.Warnings);
    }

    [Fact]
    public void Components_and_children_that_code_adds_are_initialized_like_those_from_content()
    {
        var made = _app.Create("Pair.xml");
        var pages = _app.Game.Get<DiaryPages>().Lines;
        pages.Clear();

        _app.Game.Run(() => made.Add(new Diary { Writer = "c" }));
        var child = new SceneObject();
        child.Add(new Diary { Writer = "d" });
        _app.Game.Run(() => made.Find("Hidden")!.Add(child));

        // "d" goes below the inactive object, so it is created but not enabled. No tick is played,
        // so neither diary has started.
        Assert.Equal(["c created", "c enabled", "d created"], pages);
    }

    private sealed class DiaryInstaller : IBindsInstaller
    {
        public void Binds(Bindings bind) => bind.Single<DiaryPages>();
    }
}
