namespace Quenvell.Game;

/// <summary>Raised when the player has seen the intro to its end.</summary>
public sealed class IntroCompletionSignal;

/// <summary>Raised when there is no intro to show.</summary>
public sealed class IntroSkipSignal;

/// <summary>Starts the music of the intro.</summary>
public sealed class AudioBackgroundIntroSignal;

public sealed class IntroStepCompletionSignal;

/// <summary>Shakes the intro's camera. Amplitude and frequency change from their start values to their end values.</summary>
public sealed class IntroCameraShakeSignal
{
    public float StartAmplitudeGain;

    public float EndAmplitudeGain;

    public float StartFrequencyGain;

    public float EndFrequencyGain;

    public float Duration;
}

public sealed class StopIntroCameraShakeSignal;

/// <summary>Shows or hides the terms to which the player agrees.</summary>
public sealed class PrivacyPolicyWindowSignal
{
    public bool WindowState;
}

/// <summary>Raised when the player agrees to the terms and wants to go on.</summary>
public sealed class PrivacyPolicyAgreementSignal;
