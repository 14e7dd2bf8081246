using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>What windows say about an income is what the wallet sees in the next minutes.</summary>
public sealed class RatesInPlayTest
{
    private const double Seconds = 450;

    [Theory]
    [InlineData(LayerTypeEnum.QGP, LayerTypeEnum.QGP)]
    [InlineData(LayerTypeEnum.Atom, LayerTypeEnum.Atom)]
    [InlineData(LayerTypeEnum.QGP, LayerTypeEnum.Atom)]
    public void Each_rate_is_what_comes_in(LayerTypeEnum fields, LayerTypeEnum player)
    {
        using var game = PlayedGame.FromTitle();
        foreach (var resource in (ResourceTypeEnum[])[Quark, Nucleon, Electron]) game.Pay(resource, 100_000);
        Automate(game, fields);
        if (player != LayerTypeEnum.QGP) game.Fire(GameECSViewSignal.For(player));
        game.Play(300);

        var rates = game.Get<OfflineMediator>().EvaluateOnlineNetGlobal();
        var before = rates.Keys.ToDictionary(static resource => resource, resource => game.Owned(resource));
        game.Play(Seconds);
        Assert.NotEmpty(rates);
        // A load may be on its way at the beginning or at the end.
        Assert.All(rates, rate => Assert.Equal(rate.Value * Seconds, game.Owned(rate.Key) - before[rate.Key], 20d));
    }

    /// <summary>Builds gravitons with strings on the nearest fields of both kinds.</summary>
    private static void Automate(PlayedGame game, LayerTypeEnum layer)
    {
        var near = game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, layer).OrderBy(static field => field.WorldPosition.Length()).ToLookup(static field => field.FieldType);
        foreach (var field in near[HotSpotFieldTypeEnum.Gravity].Take(3).Concat(near[HotSpotFieldTypeEnum.Magnetic].Take(2)))
        {
            foreach (var structure in (StructureTypeEnum[])[StructureTypeEnum.Graviton, StructureTypeEnum.ConveyorBelt])
                game.Do(() => game.Get<FieldAutomation>().Place(structure, field));
        }
    }
}
