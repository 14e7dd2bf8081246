/*
 * Runs small systems that note their type name when updated, and checks order, requirements, fixed
 * steps, failures and reported conflicts. Attributes on the systems declare group, order and the
 * components they write or require. Systems builds a scheduler over the shared world and time, and
 * Tick advances time, runs it and returns the names noted in that tick.
 */
namespace Corvamere.Engine.Tests;

public sealed class WorldSystemsTest
{
    private readonly record struct Speed(float Value);

    private readonly record struct Wind;

    private abstract class Noting(List<string> notes) : IWorldSystem
    {
        public virtual void Update() => notes.Add(GetType().Name);
    }

    [RunsIn(SystemGroup.Presentation)]
    private sealed class Show(List<string> notes) : Noting(notes);

    [After<Steer>, Writes<Speed>]
    private sealed class Brake(List<string> notes) : Noting(notes);

    /// <summary>
    /// Has no order relative to the other writers of Speed, which is what the conflict test relies
    /// on.
    /// </summary>
    [Writes<Speed>, Requires<Wind>]
    private sealed class Drift(List<string> notes) : Noting(notes);

    [Before<FixedStep>, Writes<Speed>]
    private sealed class Steer(List<string> notes) : Noting(notes);

    /// <summary>
    /// Runs inside FixedStep, so its place in the order, and its name in a conflict, is that of
    /// FixedStep.
    /// </summary>
    [RunsIn(SystemGroup.FixedStep), Writes<Speed>]
    private sealed class Move(List<string> notes) : Noting(notes);

    private sealed class Break(List<string> notes) : Noting(notes)
    {
        public override void Update() => throw new InvalidOperationException("broken");
    }

    private readonly World _world = new();
    private readonly GameTime _time = new();
    private readonly RecordedLog _log = new();
    private readonly List<string> _notes = [];

    [Fact]
    public void Systems_run_in_their_declared_order_and_while_what_they_require_exists()
    {
        var systems = Systems(new Show(_notes), new Brake(_notes), new Drift(_notes), new Steer(_notes), new Move(_notes));
        // The systems are handed over in another order than they run in. Drift is missing because
        // no entity has Wind yet.
        Assert.Equal(["Steer", "Move", "Brake", "Show"], Tick(systems));

        var wind = _world.Create(new Wind());
        Assert.Equal(["Drift", "Steer", "Move", "Brake", "Show"], Tick(systems));

        _world.Destroy(wind);
        Assert.DoesNotContain("Drift", Tick(systems));
    }

    [Fact]
    public void Systems_that_write_the_same_component_in_no_fixed_order_are_reported()
    {
        // Both write Speed, but Brake declares that it comes after Steer, so there is nothing to
        // report.
        Assert.Empty(Systems(new Steer(_notes), new Brake(_notes)).Conflicts());

        var conflicts = Systems(new Steer(_notes), new Move(_notes), new Drift(_notes)).Conflicts();

        // Steer and Move are ordered through Before FixedStep, which leaves the two pairs with
        // Drift. Sorting makes the check independent of the order of reporting.
        Assert.Equal(["FixedStep and Drift write Speed in no fixed order.", "Steer and Drift write Speed in no fixed order."], conflicts.Order());
    }

    [Theory]
    [InlineData(1, 4)]
    [InlineData(0.5f, 2)]
    [InlineData(0, 0)]
    [InlineData(3, 12)]
    public void Fixed_steps_follow_game_time(float scale, int steps)
    {
        _time.Scale = scale;
        var systems = Systems(new Move(_notes));
        // Four ticks at scale 1 give 4 steps, at 0.5 one every second tick, at 3 three per tick,
        // and at 0 none.
        for (var i = 0; i < 4; i++) Tick(systems);

        Assert.Equal(steps, _notes.Count);
    }

    [Fact]
    public void A_failing_system_is_named_once_and_the_others_run()
    {
        var systems = Systems(new Break(_notes), new Brake(_notes));
        Tick(systems);

        // Break throws in both ticks, yet the log holds one warning and Brake runs after it.
        Assert.Equal(["Brake"], Tick(systems));
        Assert.Contains("Break", Assert.Single(_log.Warnings));
    }

    [Fact]
    public void Noted_changes_are_made_at_their_point()
    {
        _world.Commands(PlaybackPoint.BeginSimulation).Add(_world.Create(), new Wind());
        // The noted Wind is added at the beginning of the tick, before Drift's requirement is
        // looked at, so Drift runs in this very tick.
        Assert.Equal(["Drift"], Tick(Systems(new Drift(_notes))));
    }

    private WorldSystems Systems(params IWorldSystem[] systems) => new(_world, new FixedStep(_time), systems, _log.CreateLogger<WorldSystems>());

    private List<string> Tick(WorldSystems systems)
    {
        var before = _notes.Count;
        // Time goes first: fixed steps are taken from the time that has passed.
        _time.Advance();
        systems.Run();
        return _notes[before..];
    }
}
