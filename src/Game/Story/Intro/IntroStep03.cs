namespace Quenvell.Intro;

/// <summary>Shows the young universe and its laws, then asks the player to agree to the terms and go on.</summary>
public sealed class IntroStep03 : IntroStep
{
    private const float SecondsToSee = 0.6f;
    private const float SecondsToReadEquations = 1.2f;
    private const float SecondsToGoOn = 0.4f;

    public float TimeToOpenPolicyWindow { get; set; }

    protected override void StartIntroStep()
    {
        SignalBus.Subscribe<PrivacyPolicyAgreementSignal>(() => Waits.Start(GoOn), WhileEnabled);
        SignalBus.Fire<StopIntroCameraShakeSignal>();
        FadeCurtain(1, 0, SecondsToSee);
        var equations = Foreground.Find<Widget>("EquationVFX");
        equations.Active = true;
        Tweens.Value(0, 1, SecondsToReadEquations, alpha => equations.Alpha = alpha, Object.Lifetime);
        StartAnimation(AnimationTypeEnum.FadeInOut, "LastCaption", Foreground);
        Waits.Start(Ask);
    }

    /// <summary>Frees the pointer, since the player needs it for the terms.</summary>
    private async Task Ask()
    {
        await Waits.Seconds(TimeToOpenPolicyWindow, WhileEnabled);
        Watch.End();
        SignalBus.Fire(new PrivacyPolicyWindowSignal { WindowState = true });
    }

    private async Task GoOn()
    {
        FadeCurtain(0, 1, SecondsToGoOn);
        await Waits.Seconds(SecondsToGoOn, WhileEnabled);
        CompleteIntroStep();
    }
}
