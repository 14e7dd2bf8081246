using static Quenvell.Data.TutorialTypeEnum;

namespace Quenvell.Tests;

/// <summary>Starts games with lessons that a test defines.</summary>
internal static class TaughtLessons
{
    /// <summary>A step that ends only when the player does what it waits for.</summary>
    public static readonly TutorialStepSO Waiting = new() { IsWaitingForAction = true };

    /// <summary>Starts a game in which a claimed quest has started the lesson.</summary>
    public static PlayedGame Teach(LayerTypeEnum? layer, params TutorialStepSO[] steps)
    {
        var game = Teach(
            [(FunnelTutorial, new() { Layer = layer, TutorialSteps = [.. steps] })],
            static bind => bind.TutorialReason<OwedLesson>());
        game.ShowThroughCamera();
        game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        game.Play(1);
        Assert.True(game.Get<TutorialManager>().IsTutorialStarted);
        return game;
    }

    public static PlayedGame Teach(params (TutorialTypeEnum Type, TutorialSO Lesson)[] lessons) => Teach(lessons, _ => { });

    public static PlayedGame Teach((TutorialTypeEnum Type, TutorialSO Lesson)[] lessons, Action<Bindings> more) => new(new TestBindings(bind =>
    {
        bind.Given(new NewGameSO { FinishedTutorials = [WelcomeTutorial] });
        bind.Given(new TutorialsSO { Tutorials = lessons.ToDictionary(lesson => lesson.Type, lesson => lesson.Lesson) });
        more(bind);
    }));

    /// <summary>Begins the lesson as soon as the player has time.</summary>
    public sealed class OwedLesson : ITutorialReason
    {
        public void FindDue(List<TutorialTypeEnum> due) => due.Add(FunnelTutorial);
    }
}
