namespace Quenvell.Intro;

/// <summary>A step of the intro. It begins when its object is activated, and raises <see cref="IntroStepCompletionSignal"/> at its end.</summary>
public abstract class IntroStep : SceneComponent
{
    [Service] private readonly PlayerHolds _holds = null!;

    /// <summary>The point that the camera looks at.</summary>
    public Vector3 Target { get; set; }

    /// <summary>Pitch of the camera in degrees.</summary>
    public float Pitch { get; set; }

    /// <summary>Yaw of the camera in degrees.</summary>
    public float Yaw { get; set; }

    /// <summary>Distance of the camera when the step begins.</summary>
    public float FirstDistance { get; set; } = 62;

    /// <summary>Distance of the camera at the end of the zoom.</summary>
    public float LastDistance { get; set; } = 62;

    public float ZoomSeconds { get; set; }

    [field: Service] protected SignalBus SignalBus { get; } = null!;

    [field: Service] protected Waits Waits { get; } = null!;

    [field: Service] protected Tweens Tweens { get; } = null!;

    /// <summary>Captions and a dark curtain in front of the pictures.</summary>
    protected SceneObject Foreground { get; private set; } = null!;

    /// <summary>The player can only watch until this lifetime ends.</summary>
    protected Lifetime Watch { get; private set; } = null!;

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
