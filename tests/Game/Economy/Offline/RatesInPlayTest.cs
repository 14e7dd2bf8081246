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
        var news = Assert.Single(told);
        Assert.All(rates, rate =>
        {
            var gain = game.Owned(rate.Key) - before[rate.Key];
            Assert.Equal(news.GravitonOfflineResources[rate.Key], gain);
            Assert.Equal(rate.Value * news.Time, gain, 25d); // Loads are divided into whole atoms.
        });
    }

    /// <summary>Builds gravitons with cosmic strings on the nearest gravity fields.</summary>
    private static void Automate(PlayedGame game, LayerTypeEnum layer)
    {
        var near = game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, layer)
            .Where(static field => field.FieldType == HotSpotFieldTypeEnum.Gravity).OrderBy(static field => field.WorldPosition.Length()).Take(3);
        foreach (var field in near) game.Automate(field);
    }
}
