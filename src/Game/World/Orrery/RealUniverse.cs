namespace Quenvell.Game;

/// <summary>Until the last word of the first lesson there is only a model of it.</summary>
public sealed class RealUniverse(TutorialManager tutorials, GameManager game, QuestMediator quests)
{
    /// <summary>The lesson counts as done before its last word, with which everything is switched on.</summary>
    public bool IsOn =>
        tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) && !game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsFirstLightDue);

    /// <summary>
    /// The player has reached his first goal in it. Before that he sees all of it for the first time, and what has nothing to do with that goal stands back.
    /// </summary>
    public bool IsFamiliar => quests.IsCompleted(MissionIDTypeEnum.Quest001Mission02);
}
