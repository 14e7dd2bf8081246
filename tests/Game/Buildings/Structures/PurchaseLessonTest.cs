namespace Quenvell.Tests;

public sealed class PurchaseLessonTest
{
    [Theory]
    [InlineData(
        GameEntityTypeEnum.Entropy, StructureTypeEnum.EntropyStructure, QuestTypeEnum.quest_halvik_vantor_six_number,
        TutorialTypeEnum.UnlockVantorNumberTutorial)]
    [InlineData(GameEntityTypeEnum.Equations, StructureTypeEnum.EquationStructure, QuestTypeEnum.quest_equations, TutorialTypeEnum.UnlockEquationTutorial)]
    public void The_first_purchase_is_explained_to_a_player_at_the_building_who_can_pay(
        GameEntityTypeEnum kind, StructureTypeEnum structure, QuestTypeEnum quest, TutorialTypeEnum lesson)
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { ClaimedQuests = { quest } }));
        var (begun, stopped) = (game.Listen<TutorialSignal>(), game.Listen<StopTutorialSignal>());
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Pay(ResourceTypeEnum.Quark, 100);
        Come(GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Empty(begun); // Only the site exists yet.

        var building = game.Get<StructureManager>().GetDataFromSave(structure)!;
        building.IsBuilt = true;
        Come(GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Empty(begun); // The building still unfolds, and the end of the site would stop the lesson.

        building.Resources = [];
        game.Pay(ResourceTypeEnum.Quark, -50);
        Come(GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Empty(begun);

        game.Fire(new MissionCompleteSignal());
        game.Pay(ResourceTypeEnum.Quark, 50);
        game.Pay(ResourceTypeEnum.Nucleon, 100);
        game.Play(5);
        Assert.Empty(begun); // The player's reward comes first.

        game.Fire(new MissionClaimSignal());
        game.Play(1);
        Assert.Equal(lesson, begun[0].TutorialTypeToPlay);
        Decline();
        Assert.Empty(begun); // Claiming a mission doesn't shorten the break.

        game.Play(26);
        Assert.Equal(lesson, begun[0].TutorialTypeToPlay);
        game.Get<QuestMediator>().GetQuests().First(static next => next.IsOpen).Completed = true;
        Decline();
        Assert.Equal(lesson, begun[0].TutorialTypeToPlay); // The player has left the lesson for their reward.
        Come(GameEntityProximityDetectionActionTypeEnum.Exit);
        Assert.Equal(lesson, stopped[^1].TutorialType);

        void Decline()
        {
            game.Fire(new StopTutorialSignal { TutorialType = lesson, Rest = 25 });
            begun.Clear();
            game.Fire(new MissionClaimSignal());
            game.Play(1);
        }

        void Come(GameEntityProximityDetectionActionTypeEnum action)
        {
            game.Fire(new GameEntityProximityDetectionSignal { UID = $"{structure}", GameEntityType = kind, DetectionActionType = action });
            game.Play(1);
        }
    }

    [Fact]
    public void Pressing_the_price_while_the_guide_still_asks_buys()
    {
        using var shown = new ShownInterface(BegunStory.From(new NewGameSO
        {
            FinishedTutorials = [TutorialTypeEnum.WelcomeTutorial], ClaimedQuests = { QuestTypeEnum.quest_halvik_vantor_six_number },
        }));
        var game = shown.Game;
        game.Pay(ResourceTypeEnum.Quark, 100);
        var opening = (Widget)game.Get<UIManager>().GetUIReference(UITypeEnum.VantorOpenWindowDiegeticButton)!;
        game.Do(() => opening.GetInParents<BillboardDiegetic>()!.Object.Active = true);
        game.Fire(new TutorialSignal(TutorialTypeEnum.UnlockVantorNumberTutorial));
        game.Play(1);
        shown.Press(opening);
        game.Play(1);
        Assert.True(game.Get<ConversationInput>().IsListening);
        shown.Press(shown.Find<Widget>(WindowTypeEnum.VantorWindow, "Numbers").Children[0].Find<Button>("Button"));
        game.Play(0.5);
        Assert.Equal(2, game.Get<EntropyManager>().VantorPlayerNumber);
    }

    [Theory]
    [InlineData("restart")]
    [InlineData("leave")]
    public void A_purchase_during_the_lesson_completes_it_even_if_the_player_leaves_early(string end)
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { ClaimedQuests = { QuestTypeEnum.quest_halvik_vantor_six_number } }));
        game.Pay(ResourceTypeEnum.Quark, 100);
        game.Fire(new TutorialSignal(TutorialTypeEnum.UnlockVantorNumberTutorial));
        game.Do(game.Get<EntropyManager>().Claim);
        game.Tick(2);
        Assert.False(game.Get<TutorialManager>().IsTutorialDone(TutorialTypeEnum.UnlockVantorNumberTutorial));

        if (end == "restart") game.Restart();
        else game.Fire(new StopTutorialSignal { TutorialType = TutorialTypeEnum.UnlockVantorNumberTutorial });
        Assert.True(game.Get<TutorialManager>().IsTutorialDone(TutorialTypeEnum.UnlockVantorNumberTutorial));
    }
}
