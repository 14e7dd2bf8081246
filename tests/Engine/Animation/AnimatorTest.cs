/*
 * Tests the animator by ticking it forward in simulated time and checking states, marks and blend
 * weights. The constructor gives the base layer a looped and an unlooped state, and xUnit builds a
 * new instance for each test, so no test sees another's marks.
 */
namespace Corvamere.Engine.Tests;

public sealed class AnimatorTest
{
    private readonly Animator _animator = new();
    private readonly List<string> _passed = [];

    public AnimatorTest()
    {
        _animator.Base.Add(new AnimationState("Idle", 1, isLooped: true)).Mark(0.5f, () => _passed.Add("breath"));
        _animator.Base.Add(new AnimationState("Open", 2)).Mark(0.5f, () => _passed.Add("broken")).Mark(1, () => _passed.Add("open"));
        _animator.Base.When(null, "Open", parameters => parameters.Take("Touch"));
        _animator.Base.When("Open", "Idle", parameters => parameters.Is("Rests"));
    }

    [Fact]
    public void States_follow_parameters_and_tell_what_happens_on_the_way()
    {
        // The breaths come at 0.5 s and 1.5 s. The next is due at 2.5 s, so the touch at 2.25 s
        // leaves the count at two.
        Play(2.25f);
        Assert.Equal(["breath", "breath"], _passed);

        _animator.Parameters.Trigger("Touch");
        Play(1.9f);
        Assert.True(_animator.Base.IsPlaying("Open"));
        Play(1);
        Assert.False(_animator.Base.IsPlaying("Open"));
        Assert.Equal((1, 4), (_animator.Base.Progress, _passed.Count));
        Assert.Equal(["broken", "open"], _passed[2..]);

        _animator.Parameters.Set("Rests", true);
        Play(0.1f);
        Assert.True(_animator.Base.IsPlaying("Idle"));
    }

    [Fact]
    public void A_change_blends_from_one_state_into_the_next()
    {
        var arms = _animator.AddLayer();
        arms.Weight = 0.5f;
        arms.Add(new AnimationState("Still", 1));
        arms.Add(new AnimationState("Wave", 1));
        arms.Play("Wave");
        Play(0.075f);

        Assert.Equal(0.25f, arms.WeightOf("Wave"), 0.06f);
        Assert.Equal(0.5f, arms.WeightOf("Wave") + arms.WeightOf("Still"), 1e-4f);
        Assert.Equal(1, _animator.Base.WeightOf("Idle"));
        Play(0.2f);
        Assert.Equal((0.5f, 0), (arms.WeightOf("Wave"), arms.WeightOf("Still")));
    }

    private void Play(float seconds)
    {
        // A part of a tick counts as a whole one: 0.075 s is 4.5 ticks, so five run.
        for (var tick = 0; tick < seconds * GameTime.TicksPerSecond; tick++) _animator.Tick(GameTime.TickSeconds);
    }

    [Fact]
    public void A_looped_state_goes_on_for_weeks()
    {
        var (animator, steps) = (new Animator(), 0);
        animator.Base.Add(new AnimationState("walk", 1, isLooped: true)).Mark(0.5f, () => steps++);
        // One tick skips 30 days, or 2,592,000 s. At that size neighbouring floats are 0.25 apart,
        // so a float clock that only added up would lose ticks of 1/60 s.
        animator.Tick(30 * 86400);
        steps = 0;
        for (var tick = 0; tick < 600; tick++) animator.Tick(GameTime.TickSeconds);
        Assert.Equal(10, steps);
    }
}
