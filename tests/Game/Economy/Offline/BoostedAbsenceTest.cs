/*
 * Checks what an absence brings when a booster ran for all of it, a part of it or not at all. The
 * tests set up producers, start a booster through Boost, then leave through PlayedMills or a
 * restart and compare the wallet. Machines and loads on their way count by the moment they finish,
 * while steady production is multiplied by the share of time that was boosted.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>A booster multiplies the income for as long as it ran, even if it ended while the player was away.</summary>
public sealed class BoostedAbsenceTest : IDisposable
{
    private readonly PlayedMills _played = new(new Mill("mill", 60));

    private PlayedGame Game => _played.Game;

    public void Dispose() => _played.Dispose();

    /// <summary>A graviton brings 20 quarks every 90 s, and a quarter of that during an absence. A mill makes one iron per minute.</summary>
    [Theory]
    [InlineData(5, 1, 600, 15, 5)]
    [InlineData(5, 2, 600, 30, 10)]
    [InlineData(5, 10, 120, 69, 23)]
    [InlineData(60, 2, 600, 233, 70)]
    [InlineData(60, 10, 120, 260, 78)]
    [InlineData(60, 4, 3600, 800, 240)]
    // At most three hours count.
    [InlineData(720, 2, 600, 633, 190)]
    [InlineData(720, 10, 120, 660, 198)]
    public void Each_absence_brings_more_for_as_long_as_the_booster_ran(double minutes, int factor, double seconds, int quarks, int iron)
    {
        Automate(HotSpotFieldTypeEnum.Gravity);
        var rates = Game.Get<OfflineMediator>().EvaluateOfflineNetGlobal();
        Boost(factor, seconds);
        // The rates must stay free of the booster, as the absence applies it for the boosted time
        // only.
        Assert.Equal(rates, Game.Get<OfflineMediator>().EvaluateOfflineNetGlobal());

        // The factor is an average over the paid time. For 5 minutes with ×10 for 120 s it is (120
        // × 10 + 180) / 300 = 4.6, so 15 quarks become 69 and 5 iron become 23. For 720 minutes
        // only 10,800 s count, and ×2 for 600 s turns 180 iron into 190.
        _played.Away(minutes * 60);
        Assert.Equal((quarks, iron), (Game.Owned(Quark), Game.Owned(Iron)));
    }

    [Fact]
    public void A_booster_multiplies_the_products_of_an_absence_but_not_the_expenses()
    {
        Automate(HotSpotFieldTypeEnum.Magnetic);
        // Paid before the booster starts, as it would multiply this payment too.
        Game.Pay(Quark, 1000);
        Boost(4, 3600);
        _played.Away(3600);
        var used = 1000 - Game.Owned(Quark);
        Assert.True(used > 0);
        // Without a booster one quark gives one nucleon, so four times as many show that only the
        // product was multiplied.
        Assert.Equal(4 * used, Game.Owned(Nucleon));
    }

    [Fact]
    public void A_load_that_was_on_its_way_home_arrived_while_it_ran()
    {
        Automate(HotSpotFieldTypeEnum.Gravity);
        Boost(10, 60);
        Game.Fire(new ConveyorBeltOperationSignal
        {
            ConveyorOwnerUID = Game.Get<GravitonManager>().GravitonDataList[0].UID,
            OperationType = ConveyorOperationTypeEnum.PushResources,
            OperationTimestamp = Game.Host.Clock.GetUtcNow().UtcDateTime,
            Particles = [ParticleTypeEnum.QuarkRed, ParticleTypeEnum.QuarkBlue],
        });
        // The two quarks arrive within the boosted 60 s and become 20. An absence of 110 s is too
        // short for steady production to be paid, so nothing else is added.
        _played.Away(110);
        Assert.Equal(20, Game.Owned(Quark));
    }

    /// <summary>The collider needs a minute for ten portions.</summary>
    [Theory]
    [InlineData(600, 3600, 40)]
    [InlineData(600, 300, 40)]
    [InlineData(30, 3600, 10)]
    public void A_machine_brings_more_if_it_was_done_while_the_booster_ran(double boosted, double away, int carbon)
    {
        Game.Build(StructureTypeEnum.HadronColliderStructure);
        Game.Pay(Helium, 30);
        // Ten portions are done after 60 s. A booster of 600 s still runs then and gives 40, one
        // of 30 s is over and gives 10, however long the absence lasts.
        Boost(4, boosted);
        Game.Do(() => Assert.True(Game.Get<HadronColliderManager>().TryStart(Game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.Carbon12)!, 10)));
        Game.Tick();

        Game.Restart(TimeSpan.FromSeconds(away));
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(20);
        Assert.Equal(carbon, Game.Owned(Carbon12));
    }

    [Fact]
    public void A_booster_that_was_cancelled_before_the_absence_does_not_count()
    {
        Boost(10, 600);
        Game.Fire(new RemoveTimeSignal { GUID = nameof(Boost10), CompletedActionTypeID = CompletedActionTypeEnum.Boost });
        _played.Away(600);
        // Ten minutes at one iron each. With the cancelled booster it would be 100.
        Assert.Equal(10, Game.Owned(Iron));
    }

    private void Automate(HotSpotFieldTypeEnum type)
    {
        var field = Game.FindField(type);
        Game.Automate(field);
    }

    /// <summary>
    /// Registers the timer directly, so no booster has to be owned and any duration is possible.
    /// </summary>
    private void Boost(int factor, double seconds) =>
        Game.Fire(new RegisterTimeSignal { UID = $"Boost{factor}", Id = CompletedActionTypeEnum.Boost, Duration = seconds });
}
