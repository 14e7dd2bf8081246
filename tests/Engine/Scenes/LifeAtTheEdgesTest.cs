/*
 * Checks which lifecycle calls arrive, and how often, when a component destroys, hides or shows
 * objects from inside its own Disabled call, and how drawing and scene loading behave at similar
 * edges. Make puts an object with a Hook into the tree; the Hook notes its calls in the shared
 * _heard list and runs the action that the test gave it. Destruction and scene loading are
 * finished by playing ticks, so those tests call Play before they compare. xUnit makes a new
 * instance for each test, so the list and the application start fresh.
 */
namespace Corvamere.Engine.Tests;

/// <summary>Components that change the tree while the tree is being changed.</summary>
public sealed class LifeAtTheEdgesTest : IDisposable
{
    private readonly TestApplication _app = new(new() { ["Broken.scene.xml"] = "<Nothing/>", ["Room.scene.xml"] = "<SceneObject/>" });

    private readonly List<string> _heard = [];

    public void Dispose() => _app.Dispose();

    [Fact]
    public void An_object_that_destroys_itself_when_hidden_does_not_keep_its_neighbour_enabled()
    {
        var parent = Make("parent", _app.Root);
        // "short" leaves the tree's life while its parent is still passing the change on to the
        // children. If that disturbed the walk over them, "long" would be skipped and stay
        // enabled.
        Make("short", parent, whenDisabled: o => o.Destroy());
        Make("long", parent);

        parent.Active = false;

        Assert.Equal(["parent disabled", "short disabled", "long disabled"], _heard);
    }

    [Fact]
    public void An_object_that_is_switched_off_while_its_parent_is_being_hidden_is_disabled_once()
    {
        // Declared before the parent because the parent's action captures it. The action runs only
        // once the parent is hidden, and by then the child has been assigned.
        SceneObject child = null!;
        var parent = Make("parent", _app.Root, whenDisabled: _ => child.Active = false);
        child = Make("child", parent);

        parent.Active = false;

        Assert.Equal(["parent disabled", "child disabled"], _heard);
    }

    [Fact]
    public void An_object_that_destroys_itself_while_being_destroyed_is_destroyed_once()
    {
        // Disabled comes at once from the outer Destroy and calls Destroy a second time; Destroyed
        // follows in the tick.
        Make("it", _app.Root, whenDisabled: o => o.Destroy()).Destroy();
        _app.Play();

        Assert.Equal(["it disabled", "it destroyed"], _heard);
    }

    [Fact]
    public void An_object_that_is_shown_again_while_being_hidden_stays_enabled()
    {
        var it = Make("it", _app.Root, whenDisabled: o => o.Active = true);
        // Added after the hook that shows the object again, so it tells whether a change of mind
        // halfway leaves some components disabled.
        var other = new Hook(_heard, "other", null);
        _app.Game.Run(() => it.Add(other));

        it.Active = false;

        Assert.True(it.ActiveInTree && other.IsEnabled);
    }

    [Fact]
    public void The_lifetimes_of_a_destroyed_object_have_ended()
    {
        var it = Make("it", _app.Root);
        it.Destroy();
        _app.Play();
        Assert.True(it.Get<Hook>()!.Visible.Ended);
    }

    [Fact]
    public void A_new_object_is_drawn_where_it_was_put()
    {
        var it = Make("it", _app.Root);
        it.Position = new Vector3(100, 0, 0);
        // Before its first tick the object has no earlier place to blend from, so it is drawn at
        // 100 and not on the way from 0. After a tick, halfway from 100 to 200 gives 150.
        Assert.Equal(100, it.DrawnPose(0.5f).Position.X);

        _app.Play();
        it.Position = new Vector3(200, 0, 0);
        Assert.Equal(150, it.DrawnPose(0.5f).Position.X);
    }

    [Fact]
    public void A_scene_that_cannot_be_read_does_not_count_as_loaded()
    {
        var scenes = _app.Game.Get<Scenes>();
        // The second attempt must fail with the same message, so a failed load can't be remembered
        // as a finished one.
        for (var attempt = 0; attempt < 2; attempt++)
        {
            Task loading = null!;
            _app.Game.Run(() => loading = scenes.Load("Broken"));
            _app.Play(2);
            Assert.Contains("Nothing", loading.Exception?.InnerException?.Message);
        }

        Assert.False(scenes.IsLoaded("Broken"));
    }

    [Theory]
    [InlineData("+-", false)]
    [InlineData("+-+", true)]
    [InlineData("++", true)]
    public void The_last_request_decides_whether_a_scene_is_loaded(string requests, bool isLoaded)
    {
        var scenes = _app.Game.Get<Scenes>();
        // No tick is played until all requests are made, so "+-" unloads a scene whose load was
        // only just requested.
        foreach (var request in requests)
        {
            _app.Game.Run(() =>
            {
                if (request == '+') _ = scenes.Load("Room");
                else scenes.Unload("Room");
            });
        }

        _app.Play(2);
        Assert.Equal(isLoaded, scenes.IsLoaded("Room"));
    }

    private SceneObject Make(string name, SceneObject parent, Action<SceneObject>? whenDisabled = null)
    {
        var made = new SceneObject { Name = name };
        made.Add(new Hook(_heard, name, whenDisabled));
        _app.Game.Run(() => parent.Add(made));
        return made;
    }

    private sealed class Hook(List<string> heard, string name, Action<SceneObject>? whenDisabled) : SceneComponent
    {
        public Lifetime Visible => WhileEnabled;

        protected override void Disabled()
        {
            // Noted before the action runs, so calls that the action causes come later in the
            // list.
            heard.Add($"{name} disabled");
            whenDisabled?.Invoke(Object);
        }

        protected override void Destroyed() => heard.Add($"{name} destroyed");
    }
}
