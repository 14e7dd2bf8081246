/*
 * Starts the sound, the camera shake and the caption at once, while a timed task darkens the
 * screen and ends the step. ExplosionDuration sets the step's length; the end of the caption isn't
 * awaited.
 */
namespace Quenvell.Intro;

/// <summary>Shows the explosion and shakes the camera.</summary>
public sealed class IntroStep02 : IntroStep
{
    private const float SecondsToDark = 0.5f;

    public float ShakeStartAmplitudeGain { get; set; }

    public float ShakeEndAmplitudeGain { get; set; }

    public float ShakeStartFrequencyGain { get; set; }

    public float ShakeEndFrequencyGain { get; set; }

    public float ExplosionDuration { get; set; }

    protected override void StartIntroStep()
    {
        SignalBus.PlaySound(AudioClipTypeEnum.ExplosionSound);
        SignalBus.Fire(new IntroCameraShakeSignal
        {
            StartAmplitudeGain = ShakeStartAmplitudeGain,
            EndAmplitudeGain = ShakeEndAmplitudeGain,
            StartFrequencyGain = ShakeStartFrequencyGain,
            EndFrequencyGain = ShakeEndFrequencyGain,
            Duration = ExplosionDuration,
        });
        StartAnimation(AnimationTypeEnum.FadeInOut, "ExplosionCaption", Foreground);
        Waits.Start(Explode);
    }

    private async Task Explode()
    {
        // With a duration of 4 seconds, the curtain starts to darken at 3.5 and the step ends at 4
        // in full dark, from which IntroStep03 fades in.
        await Waits.Seconds(ExplosionDuration - SecondsToDark, WhileEnabled);
        FadeCurtain(0, 1, SecondsToDark);
        await Waits.Seconds(SecondsToDark, WhileEnabled);
        CompleteIntroStep();
    }
}
