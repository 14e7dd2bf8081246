using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Tests;

public sealed class FieldLessonsTest
{
    [Theory]
    [InlineData(HotSpotFieldTypeEnum.Gravity, 0, 0)]
    [InlineData(HotSpotFieldTypeEnum.Gravity, 0, 60, GravityFieldUpgradeTutorial)]
    [InlineData(HotSpotFieldTypeEnum.Gravity, 1, 9000)]
    [InlineData(HotSpotFieldTypeEnum.Magnetic, 1, 9000)]
    [InlineData(HotSpotFieldTypeEnum.Magnetic, 2, 0)]
    [InlineData(HotSpotFieldTypeEnum.Magnetic, 2, 1, GluonFieldUnloadTutorial)]
    [InlineData(HotSpotFieldTypeEnum.Magnetic, 3, 9000, GluonFieldUnloadTutorial)]
    public void A_field_teaches_what_the_quests_have_opened_and_the_player_can_pay(
        HotSpotFieldTypeEnum type, int quests, int quarks, params TutorialTypeEnum[] expected)
    {
        var past = new NewGameSO
        {
            FinishedTutorials = [WelcomeTutorial, ShowVantorNumberStructureTutorial, ShowEquationStructureTutorial],
        };
        using var game = new PlayedGame(BegunStory.From(past));
        game.Load(SceneTypeEnum.UI); // A lesson waits for the button that it unlocks.
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        foreach (var quest in game.Get<QuestMediator>().GetQuests().Take(quests).ToArray())
            game.Fire(new DebugQuestCompleteSignal { QuestTypeEnum = Enum.Parse<QuestTypeEnum>(quest.QuestID) });
        game.Fire(new MagneticFieldsUnlockSignal());
        if (quarks > 0) game.Pay(ResourceTypeEnum.Quark, quarks);
        var field = game.FindField(type);
        var kind = type == HotSpotFieldTypeEnum.Gravity ? GameEntityTypeEnum.GravityField : GameEntityTypeEnum.MagneticField;
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Play(0.3); // The player has come to rest.
        Report(GameEntityProximityDetectionActionTypeEnum.Enter);

        List<TutorialTypeEnum> due = [];
        game.Get<FieldLessons>().FindDue(due);
        Assert.Equal(expected, due.Where(lesson => lesson is not BuildingGravitonOnGluonTutorial));
        game.Play(0.4);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted); // The player may only be flying past.
        game.Play(0.6);
        Assert.Equal(expected.FirstOrDefault(), game.Get<TutorialManager>().CurrentTutorial);
        Report(GameEntityProximityDetectionActionTypeEnum.Exit);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);

        void Report(GameEntityProximityDetectionActionTypeEnum action) =>
            game.Fire(new GameEntityProximityDetectionSignal { UID = field.OwnerUID, GameEntityType = kind, DetectionActionType = action });
    }

    [Theory]
    [InlineData(1, HotSpotFieldTypeEnum.Gravity, BuildingGravitonOnGravityTutorial)]
    [InlineData(1, HotSpotFieldTypeEnum.Magnetic)]
    [InlineData(2, HotSpotFieldTypeEnum.Magnetic, BuildingGravitonOnGluonTutorial)]
    [InlineData(3, HotSpotFieldTypeEnum.Magnetic, GluonFieldUpgradeStockTutorial)]
    public void Expensive_helpers_are_explained_only_at_fields_where_the_mission_needs_them(
        int done, HotSpotFieldTypeEnum type, params TutorialTypeEnum[] expected)
    {
        MissionIDTypeEnum[] missions = [MissionIDTypeEnum.Quest003Mission01, MissionIDTypeEnum.Quest003Mission02, MissionIDTypeEnum.Quest003Mission03];
        using var world = new FieldsInWorld(BegunStory.From(new NewGameSO
        {
            ClaimedQuests = [QuestTypeEnum.quest_halvik_vantor_six_number, QuestTypeEnum.quest_equations], CompletedMissions = [.. missions.Take(done)],
        }));
        world.Game.Pay(ResourceTypeEnum.Quark, 9000);
        world.Game.Pay(ResourceTypeEnum.Nucleon, 9000);
        world.FlyTo(world.Field(type));
        world.Game.Play(1);
        world.Game.Fire(new FieldVisitSignal { HotSpotData = world.Field(type) }); // A mission has just ended here, which delays lessons.
        List<TutorialTypeEnum> due = [];
        world.Game.Get<FieldLessons>().FindDue(due);
        Assert.Equal(expected, due.Where(static lesson => lesson != GluonFieldUnloadTutorial));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(15, false)]
    public void Feeding_is_explained_only_while_the_button_does_it_and_not_while_it_first_takes_a_load_home(int carried, bool isDue)
    {
        using var world = new FieldsInWorld(BegunStory.From(new NewGameSO
        {
            ClaimedQuests = [QuestTypeEnum.quest_halvik_vantor_six_number], CompletedMissions = [MissionIDTypeEnum.Quest002Mission01],
        }));
        world.Game.Pay(ResourceTypeEnum.Quark, 5);
        if (carried > 0) world.Game.Carry(ResourceTypeEnum.Quark, carried);
        world.Game.Fire(new FieldVisitSignal { HotSpotData = world.Field(HotSpotFieldTypeEnum.Magnetic) });
        List<TutorialTypeEnum> due = [];
        world.Game.Get<FieldLessons>().FindDue(due);
        Assert.Equal(isDue, due.Contains(GluonFieldUnloadTutorial));
    }

    [Fact]
    public void A_stock_is_shown_only_where_there_is_one()
    {
        using var game = new PlayedGame();
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var fields = game.Get<GenericFieldsManager>();
        var spots = fields.GetHotSpotWithNeighbours(default, LayerTypeEnum.QGP).Where(static spot => spot.FieldType == HotSpotFieldTypeEnum.Magnetic).Take(2)
            .ToArray();
        fields.GetMagneticFieldDataByGUID(spots[0].OwnerUID)!.StockLevel = 1;
        foreach (var spot in spots)
        {
            game.Fire(new FieldVisitSignal { HotSpotData = spot });
            List<TutorialTypeEnum> due = [];
            game.Get<FieldLessons>().FindDue(due);
            Assert.Equal(spot == spots[0], due.Contains(StockIntroductionTutorial));
        }
    }
}
