namespace Quenvell.Tests;

public sealed class InAppReviewTest
{
    [Theory]
    [InlineData(true, TutorialTypeEnum.StarSlotsIntroductionTutorial, true)]
    [InlineData(true, TutorialTypeEnum.WelcomeTutorial, false)]
    [InlineData(false, TutorialTypeEnum.StarSlotsIntroductionTutorial, false)]
    public void The_player_is_asked_after_one_lesson_if_there_is_a_place_to_rate_the_game(bool isAvailable, TutorialTypeEnum lesson, bool isAsked)
    {
        const WindowTypeEnum window = WindowTypeEnum.RateGameWindow;
        var service = new Place(isAvailable);
        using var shown = new ShownInterface(new TestBindings(bind => bind.Given<IReviewService>(service)));
        shown.Signal(new TutorialCompletionSignal { TutorialType = lesson });
        Assert.Equal(isAsked, shown.IsOpen(window));
        if (!isAsked) return;
        shown.Press(shown.Find<Button>(window, "RateButton"));
        Assert.Equal((false, 1), (shown.IsOpen(window), service.Reviews));
    }

    private sealed class Place(bool isAvailable) : IReviewService
    {
        public int Reviews { get; private set; }

        public bool IsAvailable => isAvailable;

        public Task<string?> Review()
        {
            Reviews++;
            return Task.FromResult<string?>(null);
        }
    }
}
