namespace Quenvell.Play;

/// <summary>"begin" watches the intro if there is one, accepts the privacy policy, and waits until the game can be played.</summary>
public sealed class IntroWords : IPlayWords
{
    private const double PatienceSeconds = 60;

    public IPlayStep? Step(ReadOnlySpan<string> words) => words is ["begin"] ? new BeginStep() : null;

    private sealed class BeginStep : IPlayStep
    {
        private readonly PressStep _agree = new("ProceedButton");
        private bool _isAgreeing;
        private int _left = (int)(PatienceSeconds * GameTime.TicksPerSecond);

        public bool IsDone(Playthrough play)
        {
            if (_left-- == 0) throw new PlayException("the game does not begin");
            _isAgreeing |= play.View.FindPressable("ProceedButton") is not null;
            if (_isAgreeing && !_agree.IsDone(play)) return false;
            _isAgreeing = false;
            var scenes = play.View.Get<Scenes>();
            return scenes.IsLoaded(nameof(SceneTypeEnum.UI)) && !scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen));
        }
    }
}
