/*
 * Plays a particle effect and a burst of flying pictures for a counted number of frames, then
 * checks how many there are and whether the end was reported. Both come from templates in one
 * application shared by the class's methods and disposed after the test. The frame counts fit
 * frames of 1/60 s.
 */
namespace Corvamere.Engine.Tests;

public sealed class EffectsTest : IDisposable
{
    private readonly TestApplication _app = new(new()
    {
        ["Sparks.xml"] = """<SceneObject><ParticleEffect rate="60" burst="20" life="0.5 0.5"/></SceneObject>""",
        ["Reward.xml"] = """
            <Canvas>
              <Widget name="From" size="10 10"/><Widget name="To" offset="500 0" size="10 10"/>
              <Burst name="Burst" amount="5" seconds="0.5" gap="0.1"/>
            </Canvas>
            """,
    }, new StageInstaller());

    public void Dispose() => _app.Dispose();

    [Fact]
    public void A_stream_keeps_its_density_and_its_last_specks_disappear()
    {
        var effect = _app.Create("Sparks.xml").Get<ParticleEffect>()!;
        effect.Play();
        Assert.Equal(20, effect.Count);
        _app.Play(120);
        // At 60 specks a second that live 0.5 s, about 30 exist at a time; the 20 of the opening
        // burst are long gone.
        Assert.InRange(effect.Count, 28, 32);

        effect.Rate = 0;
        // 31 frames are just over the 0.5 s that the youngest speck has left.
        _app.Play(31);
        Assert.Equal(0, effect.Count);
        Assert.Empty(_app.Log.Warnings);
    }

    [Fact]
    public void A_burst_reports_once_when_its_last_picture_has_arrived_unless_it_was_cleared()
    {
        var finished = 0;
        var canvas = _app.Create("Reward.xml");
        var burst = (Burst)canvas.Find("Burst")!;
        burst.Finished += () => finished++;
        _app.Play();

        Play();
        _app.Play(13);
        // 13 frames are about 0.22 s, so pictures have left at 0, 0.1 and 0.2 s.
        Assert.Equal((3, true), (burst.Emitted, burst.IsPlaying));
        // The fifth picture leaves at 0.4 s and arrives at 0.9 s, well within these frames.
        _app.Play(60);
        Assert.Equal((1, false), (finished, burst.IsPlaying));

        Play();
        _app.Play(10);
        burst.Clear();
        _app.Play(60);
        // Still 1 from the first run: clearing does not count as finishing.
        Assert.Equal(1, finished);

        void Play() => _app.Game.Run(() => burst.Play(_app.Game.Get<Tweens>(), canvas.Find<Widget>("From"), canvas.Find<Widget>("To")));
    }

    private sealed class StageInstaller : IBindsInstaller
    {
        public void Binds(Bindings bind) => bind.Single<Stage>();
    }
}
