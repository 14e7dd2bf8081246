/*
 * Drives single interface widgets, each made from its own XML layout, in a game that is created
 * anew for each test and disposed after it. Signals and passed time change the state, ticks or
 * played seconds let the widgets react, and the assertions read the widget's children or the
 * signals that it caused.
 */
namespace Quenvell.Tests;

public sealed class WidgetsTest : IDisposable
{
    private const CompletedActionTypeEnum Cycle = CompletedActionTypeEnum.PlanetProduction;

    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Requirements_follow_the_wallet_and_lead_to_the_details_of_what_is_missing()
    {
        var list = _game.Make<RequirementList>("Interface/Requirements.xml");
        _game.Do(() => list.Show(new Dictionary<ResourceTypeEnum, int> { [ResourceTypeEnum.Quark] = 100, [ResourceTypeEnum.Iron] = 2 }));
        _game.Pay(ResourceTypeEnum.Iron, 2);
        _game.Pay(ResourceTypeEnum.Quark, 60);
        _game.Tick();
        Assert.False(list.IsCovered);

        var asked = _game.Listen<ResourceDetailsWindowSignal>();
        // The first child belongs to Quark, of which 60 of 100 are paid, so the details signal
        // must carry 60 - 100 = -40. Iron is covered with 2 of 2.
        _game.Do(((Button)list.Object.Children[0]).Click);
        _game.Tick(2);
        Assert.Equal((ResourceTypeEnum.Quark, -40), (asked[0].ResourceType, asked[0].MissingResource));

        _game.Pay(ResourceTypeEnum.Quark, 40);
        Assert.True(list.IsCovered);
    }

    [Fact]
    public void A_production_row_counts_down_and_tells_its_end_once()
    {
        var row = _game.Make<ProductionRow>("Automation/ProductionRow.xml");
        var ends = 0;
        row.Completed += () => ends++;
        // The cycle has to be registered under the same UID and Id that Show receives; without one
        // the row only says that it waits, as the next test checks.
        _game.Fire(new RegisterTimeSignal { UID = "planet", Id = Cycle, Duration = 4000 });
        _game.Do(() => row.Show(ResourceTypeEnum.Iron, 1250, "planet", Cycle));
        // 1000 of the 4000 seconds leave 3000, which reads 00:50:00, and give a progress of 1000 /
        // 4000 = 0.25.
        _game.LetPass(TimeSpan.FromSeconds(1000));
        var (time, progress) = (row.Object.Find<Label>("TimeText"), row.Object.Find<Gauge>("Progress"));
        Assert.Equal("00:50:00", time.Text);
        Assert.Equal(0.25f, progress.Value, 0.01f);

        _game.LetPass(TimeSpan.FromSeconds(5000));
        // Playing on after the end shows that Completed is not raised again and that the time
        // stops at zero instead of going below it.
        _game.Play(1);
        Assert.Equal((1, "00:00:00"), (ends, time.Text));
    }

    [Fact]
    public void A_production_row_without_a_cycle_says_that_it_waits()
    {
        var row = _game.Make<ProductionRow>("Automation/ProductionRow.xml");
        _game.Do(() => row.Show(ResourceTypeEnum.Iron, 20, "planet", Cycle));
        Assert.True(row.Object.Find<Label>("WaitText").Active);
    }

    [Fact]
    public void A_beating_widget_rests_at_its_own_size()
    {
        var widget = _game.Make<UIAnimateBeatController>("Tests/UI/Interface/Heart.xml").Object;
        _game.Tick(9);
        Assert.Equal(1.2f, widget.Scale.X, 0.05f);
        // The widget is hidden while it is swollen to about 1.2, and its scale must be back at 1
        // without a further tick.
        _game.Do(() => widget.Active = false);
        Assert.Equal(1, widget.Scale.X);
    }

    [Fact]
    public void A_transition_that_starts_again_is_told_of_once()
    {
        var covered = _game.Listen<TransitionSignalTriggerSignal>();
        _game.Make<TransitionAnimationUIController>("Wormhole/Transition.xml");
        _game.Fire(new TransitionFadeoutStartSignal());
        _game.Play(0.8);
        // The second start comes while the first fade-out has not yet been reported as done. Two
        // more seconds must then bring one signal, not one for each start.
        _game.Fire(new TransitionFadeoutStartSignal());
        _game.Play(0.8);
        Assert.Empty(covered);
        _game.Play(2);
        Assert.Single(covered);
    }
}
