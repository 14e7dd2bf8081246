namespace Quenvell.Game;

/// <summary>Until the last word of the first lesson there is only a model of it.</summary>
public sealed class RealUniverse(TutorialManager tutorials, GameManager game)
{
    /// <summary>The lesson counts as done before its last word, with which everything is switched on.</summary>
    public bool IsOn =>
        tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) && !game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsFirstLightDue);
}
