namespace Quenvell.Game;

/// <summary>The player has seen the intro to its end.</summary>
public sealed class IntroCompletionSignal;

/// <summary>There is no intro to be shown.</summary>
public sealed class IntroSkipSignal;

/// <summary>The intro begins and wants its music.</summary>
public sealed class AudioBackgroundIntroSignal;

/// <summary>One of the intro's pictures has been shown.</summary>
public sealed class IntroStepCompletionSignal;

/// <summary>Shakes the intro's camera: how far at first and at last, and how fast.</summary>
public sealed class IntroCameraShakeSignal
{
    public float StartAmplitudeGain;

    public float EndAmplitudeGain;

    public float StartFrequencyGain;

    public float EndFrequencyGain;

    public float Duration;
}

/// <summary>The intro's camera stands still.</summary>
public sealed class StopIntroCameraShakeSignal;

/// <summary>Shows what the player agrees to, or hides it.</summary>
public sealed class PrivacyPolicyWindowSignal
{
    public bool WindowState;
}

/// <summary>The player agrees and wants to go on.</summary>
public sealed class PrivacyPolicyAgreementSignal;
