/*
 * Chains animations by their completion signals: the opening runs first, its end starts the fade
 * and the caption together, and the caption's end completes the step.
 */
namespace Quenvell.Intro;

/// <summary>Shows a single point and its caption.</summary>
public sealed class IntroStep01 : IntroStep
{
    private const string Opening = "IntroOpening";
    private const string Fade = "IntroOpeningFade";
    private const string Caption = "IntroCaption";

    protected override void StartIntroStep()
    {
        SignalBus.Subscribe<SequenceAnimationCompletedSignal>(OnSequenceAnimationCompletedSignal, WhileEnabled);
        StartAnimation(AnimationTypeEnum.Movement, Opening, Object);
    }

    /// <summary>
    /// The end of the fade matches neither id and changes nothing, so the caption alone decides
    /// when the step is over.
    /// </summary>
    private void OnSequenceAnimationCompletedSignal(SequenceAnimationCompletedSignal signal)
    {
        if (signal.ObjectAddressableGUID == Caption) CompleteIntroStep();
        if (signal.ObjectAddressableGUID != Opening) return;
        StartAnimation(AnimationTypeEnum.FadeOut, Fade, Object);
        StartAnimation(AnimationTypeEnum.FadeInOut, Caption, Foreground);
    }
}
