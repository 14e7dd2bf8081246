using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>The income that windows show must match what the wallet receives in the next minutes.</summary>
[Collection(LongPlays.Name)]
public sealed class RatesInPlayTest
{
    /// <summary>Two cycles of the gravitons. Their loads arrive at about the same time.</summary>
    private const double Seconds = 180;

    [Theory]
    [InlineData(LayerTypeEnum.QGP, LayerTypeEnum.QGP)]
    [InlineData(LayerTypeEnum.Atom, LayerTypeEnum.Atom)]
    [InlineData(LayerTypeEnum.QGP, LayerTypeEnum.Atom)]
    public void The_shown_rates_are_what_reaches_the_wallet(LayerTypeEnum fields, LayerTypeEnum player)
    {
        using var game = PlayedGame.FromTitle();
        game.PayEach(100_000, Quark, Nucleon, Electron);
        if (fields != LayerTypeEnum.QGP) game.Fire(GameECSViewSignal.For(fields));
        Automate(game, fields);
        if (player != fields) game.Fire(GameECSViewSignal.For(player));
        game.Play(150); // The first loads have arrived, and the next ones take a while.

        var rates = game.Get<OfflineMediator>().EvaluateOnlineNetGlobal();
        var before = rates.Keys.ToDictionary(static resource => resource, resource => game.Owned(resource));
        game.Play(Seconds);
        Assert.NotEmpty(rates);
        Assert.All(rates, rate => Assert.Equal(rate.Value * Seconds, game.Owned(rate.Key) - before[rate.Key], 5d));
    }

    [Fact]
    public void After_an_absence_the_wallet_has_changed_by_what_is_told_and_by_the_rates()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        game.PayEach(100_000, Quark, Nucleon, Electron);
        Automate(game, LayerTypeEnum.QGP);
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Atom));
        Automate(game, LayerTypeEnum.Atom);
        game.Tick(3);
        var rates = game.Get<OfflineMediator>().EvaluateOfflineNetGlobal();
        var before = rates.Keys.ToDictionary(static resource => resource, resource => game.Owned(resource));

        game.Restart(TimeSpan.FromMinutes(60));
        var told = game.Listen<OpenOfflineRewardsWindowSignal>();
        game.Load(SceneTypeEnum.UI);
        game.Tick(20);
        var news = Assert.Single(told).Report;
        Assert.All(rates, rate =>
        {
            var gain = game.Owned(rate.Key) - before[rate.Key];
            Assert.Equal(news.GravitonOfflineResources[rate.Key], gain);
            Assert.Equal(rate.Value * news.Data.Time, gain, 25d); // Loads are divided into whole atoms.
        });
    }

    /// <summary>Gluon fields can use what was in the wallet and what running cycles bring, but not what the mills make afterwards.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 3)]
    [InlineData(300, 3)]
    [InlineData(100_000, 3)]
    public void A_whole_absence_brings_what_was_forecast(int quarks, int gravityFields)
    {
        using var shown = new ShownInterface(new TestBindings(static bind => bind.Given<IProducers>(new Mills(
            new Mill("mill", 5, Yield: Quark), new Mill("slow", 3600, Yield: Quark, Amount: 200)))));
        var game = shown.Game;
        game.Pay(Quark, 100_000);
        Automate(game, LayerTypeEnum.QGP, gravityFields);
        game.Tick(3);
        game.Pay(Quark, quarks - (int)game.Owned(Quark));
        var forecast = game.Get<OfflineMediator>().EvaluateOfflineNetGlobal();
        var before = forecast.Keys.ToDictionary(static resource => resource, resource => game.Owned(resource));

        var seconds = game.Get<UpgradesManager>().LongestAbsence;
        game.Restart(TimeSpan.FromSeconds(seconds));
        game.Load(SceneTypeEnum.UI);
        game.Tick(3);
        Assert.Contains(Nucleon, forecast.Keys);
        Assert.All(forecast, rate => Assert.Equal(rate.Value * seconds, game.Owned(rate.Key) - before[rate.Key], 25d));
    }

    /// <summary>Builds gravitons with cosmic strings on the nearest fields of both kinds.</summary>
    private static void Automate(PlayedGame game, LayerTypeEnum layer, int gravityFields = 3)
    {
        var near = game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, layer).OrderBy(static field => field.WorldPosition.Length())
            .ToLookup(static field => field.FieldType);
        foreach (var field in near[HotSpotFieldTypeEnum.Gravity].Take(gravityFields).Concat(near[HotSpotFieldTypeEnum.Magnetic].Take(2)))
        {
            game.Automate(field);
        }
    }
}
