/*
 * Checks which lessons are due at a field, depending on finished quests and missions, the player's
 * quarks and the field's stock. Each test prepares a story, reports that the player has entered a
 * field, and lets the lesson finder fill a list. The first test also follows the lesson from its
 * delayed start until the player leaves. Every test reports the entry through the same helper at
 * the end of the class.
 */
using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Tests;

public sealed class FieldLessonsTest
{
    /// <summary>
    /// Rows that end after the number of quarks expect no lesson at all. With two quests, a single
    /// quark decides whether unloading is taught.
    /// </summary>
    [Theory]
    [InlineData(HotSpotFieldTypeEnum.Gravity, 0, 0, GravityFieldUpgradeTutorial)]
    [InlineData(HotSpotFieldTypeEnum.Gravity, 1, 9000)]
    [InlineData(HotSpotFieldTypeEnum.Magnetic, 1, 9000)]
    [InlineData(HotSpotFieldTypeEnum.Magnetic, 2, 0)]
    [InlineData(HotSpotFieldTypeEnum.Magnetic, 2, 1, GluonFieldUnloadTutorial)]
    [InlineData(HotSpotFieldTypeEnum.Magnetic, 3, 9000, GluonFieldUnloadTutorial, GluonFieldUpgradeStockTutorial)]
    public void A_field_teaches_what_the_quests_have_opened_and_the_player_can_pay(
        HotSpotFieldTypeEnum type, int quests, int quarks, params TutorialTypeEnum[] expected)
    {
        // These introductions count as finished, so none of them can be running when a field's
        // lesson should start.
        var past = new NewGameSO
        {
            FinishedTutorials = [WelcomeTutorial, ShowVantorNumberStructureTutorial, SummaryIntroductionTutorial, ShowEquationStructureTutorial],
        };
        using var game = new PlayedGame(BegunStory.From(past));
        game.Load(SceneTypeEnum.UI); // A lesson waits for the button that it unlocks.
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        // The quests are copied into an array first, so completing one cannot disturb the loop
        // over them.
        foreach (var quest in game.Get<QuestMediator>().GetQuests().Take(quests).ToArray())
            game.Fire(new DebugQuestCompleteSignal { QuestTypeEnum = Enum.Parse<QuestTypeEnum>(quest.QuestID) });
        game.Fire(new MagneticFieldsUnlockSignal());
        if (quarks > 0) game.Pay(ResourceTypeEnum.Quark, quarks);
        var field = game.FindField(type);
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Play(0.3); // The player has come to rest.
        Enter(game, field);

        List<TutorialTypeEnum> due = [];
        game.Get<FieldLessons>().FindDue(due);
        // The graviton lesson is left out here because the next test covers it. The order of the
        // others matters.
        Assert.Equal(expected, due.Where(lesson => lesson is not BuildingGravitonOnGluonTutorial));
        game.Play(0.4);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted); // The player may only be flying past.
        // 0.4 + 0.6 seconds after entering, the first due lesson must be running. If none is
        // expected, the default value of the enum stands for no lesson.
        game.Play(0.6);
        Assert.Equal(expected.FirstOrDefault(), game.Get<TutorialManager>().CurrentTutorial);
        // Leaving the field ends the lesson, even though the player has not finished it.
        Enter(game, field, GameEntityProximityDetectionActionTypeEnum.Exit);
        Assert.False(game.Get<TutorialManager>().IsTutorialStarted);
    }

    [Theory]
    [InlineData(0, HotSpotFieldTypeEnum.Gravity)]
    [InlineData(1, HotSpotFieldTypeEnum.Gravity, BuildingGravitonOnGravityTutorial)]
    [InlineData(1, HotSpotFieldTypeEnum.Magnetic, BuildingGravitonOnGluonTutorial)]
    [InlineData(3, HotSpotFieldTypeEnum.Magnetic, BuildingGravitonOnGluonTutorial, GluonFieldUpgradeStockTutorial)]
    public void Helpers_are_explained_at_every_field_once_the_missions_ask_for_them(int done, HotSpotFieldTypeEnum type, params TutorialTypeEnum[] expected)
    {
        // The order matters: a row's number takes that many missions from the front, so 1 means
        // that only the first is done.
        MissionIDTypeEnum[] missions = [MissionIDTypeEnum.Quest003Mission01, MissionIDTypeEnum.Quest003Mission02, MissionIDTypeEnum.Quest003Mission03];
        using var world = new FieldsInWorld(BegunStory.From(new NewGameSO
        {
            ClaimedQuests = [QuestTypeEnum.quest_halvik_vantor_six_number, QuestTypeEnum.quest_equations], CompletedMissions = [.. missions.Take(done)],
        }));
        // The story marks the missions as completed. Their claimed state is set separately on the
        // missions of the running game.
        foreach (var mission in missions.Take(done)) world.Game.Get<QuestMediator>().GetMissionByType(mission)!.IsClaimed = true;
        world.Game.PayEach(9000, ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon);
        Enter(world.Game, world.Field(type));
        List<TutorialTypeEnum> due = [];
        world.Game.Get<FieldLessons>().FindDue(due);
        // Unloading is left out, as it can be due at a magnetic field with these resources
        // whatever the missions say.
        Assert.Equal(expected, due.Where(static lesson => lesson != GluonFieldUnloadTutorial));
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
        // Only magnetic fields have this data, so the filter above keeps the result from being
        // null. The second field keeps its stock level and serves as the counterexample.
        fields.GetMagneticFieldDataByGUID(spots[0].OwnerUID)!.StockLevel = 1;
        foreach (var spot in spots)
        {
            Enter(game, spot);
            List<TutorialTypeEnum> due = [];
            game.Get<FieldLessons>().FindDue(due);
            Assert.Equal(spot == spots[0], due.Contains(StockIntroductionTutorial));
            // The first field has to be left before the next is entered, or both would count as
            // visited at once.
            Enter(game, spot, GameEntityProximityDetectionActionTypeEnum.Exit);
        }
    }

    /// <summary>
    /// Sends the signal without moving the player. Despite the name it also reports leaving if the
    /// action says so, and any field that is not a gravity field is reported as magnetic.
    /// </summary>
    private static void Enter(
        PlayedGame game, HotSpotData field, GameEntityProximityDetectionActionTypeEnum action = GameEntityProximityDetectionActionTypeEnum.Enter) =>
        game.Fire(new GameEntityProximityDetectionSignal
        {
            UID = field.OwnerUID,
            GameEntityType = field.FieldType == HotSpotFieldTypeEnum.Gravity ? GameEntityTypeEnum.GravityField : GameEntityTypeEnum.MagneticField,
            DetectionActionType = action,
        });
}
