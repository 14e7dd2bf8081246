namespace Quenvell.Intro;

/// <summary>One picture of the intro. It begins when its object is switched on, and says when it has been shown.</summary>
public abstract class IntroStep : SceneComponent
{
    private PlayerHolds _holds = null!;

    /// <summary>Where the camera looks.</summary>
    public Vector3 Target { get; set; }

    /// <summary>Degrees that it looks down.</summary>
    public float Pitch { get; set; }

    /// <summary>Degrees that it looks aside.</summary>
    public float Yaw { get; set; }

    /// <summary>How far away it begins.</summary>
    public float FirstDistance { get; set; } = 62;

    /// <summary>How far away it ends.</summary>
    public float LastDistance { get; set; } = 62;

    /// <summary>What it takes from one to the other.</summary>
    public float ZoomSeconds { get; set; }

    /// <summary>The player has closed the game in it and comes back.</summary>
    public bool IsKnown { get; set; }

    protected SignalBus SignalBus { get; private set; } = null!;

    protected Waits Waits { get; private set; } = null!;

    protected Tweens Tweens { get; private set; } = null!;

    /// <summary>What lies before the pictures: captions and a dark curtain.</summary>
    protected SceneObject Foreground { get; private set; } = null!;

    /// <summary>The player can only watch until this ends.</summary>
    protected Lifetime Watch { get; private set; } = null!;

    public void Init(PlayerHolds holds, SignalBus signalBus, Waits waits, Tweens tweens) =>
        (_holds, SignalBus, Waits, Tweens) = (holds, signalBus, waits, tweens);

    protected abstract void StartIntroStep();

    protected override void Created() => Foreground = Object.Parent!.Find("IntroUI")!;

    protected override void Enabled()
    {
        Watch = _holds.Take(this, PlayerHoldEnum.Pointer, WhileEnabled);
        Object.Parent!.Get<IntroCameraController>()!.LookAt(Target, Pitch, Yaw);
        SignalBus.Fire(new ZoomSignal { StartValue = FirstDistance, EndValue = LastDistance, Duration = ZoomSeconds });
        StartIntroStep();
    }

    protected void CompleteIntroStep() => SignalBus.Fire<IntroStepCompletionSignal>();

    protected void StartAnimation(AnimationTypeEnum animationType, string animation, SceneObject container) => SignalBus.Fire(new ObjectAnimationSignal
    {
        AnimationData = new AnimationData
        {
            AnimationType = animationType,
            ObjectAddressableGuid = animation,
            SpawnContainer = container,
            IsUIObject = container is Widget,
            WorldPositionStays = false,
            WaitForAnimationComplete = true,
        },
    });

    protected void FadeCurtain(float from, float to, float seconds)
    {
        var curtain = Foreground.Find<Widget>("Curtain");
        Tweens.Value(from, to, seconds, alpha => curtain.Alpha = alpha, Object.Lifetime);
    }
}
