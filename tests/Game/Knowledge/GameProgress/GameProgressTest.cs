/*
 * Plays short games with three cheap epochs to check how presses move resources from the wallet
 * into the current epoch, how a full epoch hands over to the next, and how a quest keeps that next
 * one shut. Tests pay resources in, press through Fill, then read the outcome from Progress and
 * the wallet. xUnit creates the class anew for each test, so the game is not shared between them.
 */
namespace Quenvell.Tests;

public sealed class GameProgressTest : IDisposable
{
    /// <summary>
    /// The lambda builds a new configuration when it runs, so prices that a test changes stay out
    /// of games bound afterwards.
    /// </summary>
    private static readonly TestBindings SmallEpochs = new(bind => bind.Given(new GameProgressConfigurationSO
    {
        LayerConfiguration =
        [
            Epoch(GameProgressLayerTypeEnum.Quark, (ResourceTypeEnum.Quark, 250, 100)),
            Epoch(GameProgressLayerTypeEnum.Nucleon, (ResourceTypeEnum.Quark, 10, 5), (ResourceTypeEnum.Nucleon, 20, 20)),
            Epoch(GameProgressLayerTypeEnum.Atom, (ResourceTypeEnum.Electron, 10, 10)),
        ],
    }));

    private readonly PlayedGame _game = new(SmallEpochs);

    private GameProgressManager Progress => _game.Get<GameProgressManager>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_press_takes_what_is_there_and_a_full_epoch_begins_the_next_once()
    {
        var begun = _game.Listen<GameProgressNewLayerUnlockSignal>();
        Assert.Equal((GameProgressLayerTypeEnum.Quark, false), (Progress.CurrentGameProgressLayer, Progress.IsLocked));
        _game.Pay(ResourceTypeEnum.Quark, 40.7);
        Fill();
        // Whole units are taken: of 40.7 quarks, 40 go into the epoch and 0.7 stay, which leaves
        // 250 - 40 = 210 missing.
        Assert.Equal((0.7, 210), (Math.Round(_game.Owned(ResourceTypeEnum.Quark), 3), Assert.Single(Progress.GetMissingResources()).Amount));

        _game.Pay(ResourceTypeEnum.Quark, 1000);
        for (var press = 0; press < 5; press++) Fill();
        // The presses take 100, 100 and 10, then nothing, so 1000.7 - 210 = 790.7 remain.
        Assert.Equal(790.7, _game.Owned(ResourceTypeEnum.Quark), 0.001);
        Assert.Equal([new GameProgressNewLayerUnlockSignal(GameProgressLayerTypeEnum.Nucleon)], begun);
        Assert.Equal(
            (1, 0, true), (Progress.GetProgressPercentByLayer(GameProgressLayerTypeEnum.Quark), Progress.GetCurrentLayerProgress(), Progress.IsLocked));

        _game.Restart();
        Assert.Equal(GameProgressLayerTypeEnum.Nucleon, Progress.CurrentGameProgressLayer);
    }

    [Fact]
    public void An_epoch_opens_with_its_quest()
    {
        _game.Pay(ResourceTypeEnum.Quark, 300);
        _game.Pay(ResourceTypeEnum.Nucleon, 300);
        for (var press = 0; press < 3; press++) Fill();
        var quest = _game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_automate_introduction)!;
        // The presses took 100 + 100 + 50 quarks and filled the first epoch, so now the quest
        // decides whether the second accepts anything.
        quest.Claimed = false;
        _game.Do(Progress.CheckQuestCompletions);
        Fill();
        Assert.Equal(0, Progress.GetCurrentLayerProgress());

        quest.Claimed = true;
        _game.Do(Progress.CheckQuestCompletions);
        Fill();
        // One press gave 5 of 10 quarks and all 20 nucleons, so nucleons are no longer listed.
        Assert.Equal([(ResourceTypeEnum.Quark, 5)], Progress.GetMissingResources());
    }

    [Fact]
    public void Resources_beyond_a_lowered_price_do_not_count_for_others()
    {
        var epoch = _game.Get<GameProgressConfigurationSO>().GetLayerConfiguration(GameProgressLayerTypeEnum.Quark)!;
        _game.Pay(ResourceTypeEnum.Quark, 200);
        Fill();
        Fill();
        epoch.RequiredResources = new() { [ResourceTypeEnum.Quark] = 100, [ResourceTypeEnum.Nucleon] = 100 };
        // Of the 200 quarks given, the new price caps what counts at 100, and 100 of 200 is 0.5.
        // Uncapped, the surplus would make up for the missing nucleons.
        Assert.Equal((0.5f, ResourceTypeEnum.Nucleon), (Progress.GetCurrentLayerProgress(), Assert.Single(Progress.GetMissingResources()).Resource));
    }

    /// <summary>
    /// Both dictionaries come from the same list, so their keys match. A resource listed twice
    /// makes ToDictionary throw.
    /// </summary>
    private static GameProgressManagerLayerConfigurationSO Epoch(
        GameProgressLayerTypeEnum epoch, params (ResourceTypeEnum Resource, double Needed, double Press)[] costs) =>
        new()
        {
            LayerType = epoch,
            RequiredResources = costs.ToDictionary(cost => cost.Resource, cost => cost.Needed),
            ResourcesGivenPerButtonTick = costs.ToDictionary(cost => cost.Resource, cost => cost.Press),
        };

    private void Fill() => _game.Do(() => Progress.Fill());
}
