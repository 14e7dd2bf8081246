namespace Quenvell.Game;

/// <summary>Tells whether the real universe exists. Until the end of the first lesson, the player only sees a model of it.</summary>
public sealed class RealUniverse(TutorialManager tutorials, GameManager game, QuestMediator quests)
{
    /// <summary>Whether the real universe exists. The lesson counts as done before its last message, which makes the universe appear.</summary>
    public bool IsOn =>
        tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) && !game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsFirstLightDue);

    /// <summary>Whether the player has reached the first goal in the real universe. Until then, features that don't help with that goal stay hidden.</summary>
    public bool IsFamiliar => quests.IsCompleted(MissionIDTypeEnum.Quest001Mission02);
}
