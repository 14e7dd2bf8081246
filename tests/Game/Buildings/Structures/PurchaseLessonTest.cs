namespace Quenvell.Tests;

public sealed class PurchaseLessonTest
{
    [Theory]
    [InlineData(GameEntityTypeEnum.Entropy, StructureTypeEnum.EntropyStructure, QuestTypeEnum.quest_halvik_vantor_six_number, TutorialTypeEnum.UnlockVantorNumberTutorial)]
    [InlineData(GameEntityTypeEnum.Equations, StructureTypeEnum.EquationStructure, QuestTypeEnum.quest_equations, TutorialTypeEnum.UnlockEquationTutorial)]
    public void The_first_purchase_is_explained_to_who_stands_there_and_can_pay(
        GameEntityTypeEnum kind, StructureTypeEnum structure, QuestTypeEnum quest, TutorialTypeEnum lesson)
    {
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(new NewGameSO { ClaimedQuests = { quest } })));
        var (begun, stopped) = (game.Listen<TutorialSignal>(), game.Listen<StopTutorialSignal>());
        game.Pay(ResourceTypeEnum.Quark, 100);
        Come(GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Empty(begun); // There is only its site yet.

        game.Get<StructureManager>().GetDataFromSave(structure)!.IsBuilt = true;
        game.Pay(ResourceTypeEnum.Quark, -50);
        Come(GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Empty(begun);

        game.Pay(ResourceTypeEnum.Quark, 50);
        game.Pay(ResourceTypeEnum.Nucleon, 100);
        game.Tick();
        Assert.Equal(lesson, begun[0].TutorialTypeToPlay);
        Come(GameEntityProximityDetectionActionTypeEnum.Exit);
        Assert.Equal(lesson, stopped[^1].TutorialType);

        void Come(GameEntityProximityDetectionActionTypeEnum action)
        {
            game.Fire(new GameEntityProximityDetectionSignal { UID = $"{structure}", GameEntityType = kind, DetectionActionType = action });
            game.Tick();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_buys_without_the_lesson_or_closes_the_game_in_it_is_not_kept_from_what_it_opens(bool isTaught)
    {
        var beginning = new NewGameSO { ClaimedQuests = { QuestTypeEnum.quest_halvik_vantor_six_number } };
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(beginning)));
        game.Pay(ResourceTypeEnum.Quark, 100);
        if (isTaught) game.Fire(new TutorialSignal(TutorialTypeEnum.UnlockVantorNumberTutorial));
        game.Do(game.Get<EntropyManager>().Claim);
        game.Tick(2);
        Assert.Equal(!isTaught, game.Get<MagneticFieldsManager>().IsUnlocked);

        game.Restart();
        Assert.True(game.Get<MagneticFieldsManager>().IsUnlocked);
    }
}
