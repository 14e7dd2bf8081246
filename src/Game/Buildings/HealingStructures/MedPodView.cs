/*
 * Two signals drive the view: one opens or closes the doors, the other starts the healing effect.
 * Each handler starts a tween that writes a number, and DrawBuilt hands both numbers to the
 * painter. The tweens are independent, so the pod can close while the effect still fades.
 */
namespace Quenvell.Game;

/// <summary>Shows the med pod. It opens for the player, works while it heals them, and closes after they leave.</summary>
public sealed class MedPodView : StructureView
{
    private const double SecondsToHeal = 1.6;

    [Service] private readonly MedPodPainter _painter = null!;
    [Service] private readonly HealingStructureAnimationFramesSO _frames = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;

    private Tween? _moving;
    private Tween? _healing;
    /// <summary>
    /// From 0 for closed to 1 for open. It outlives the tweens, so the next movement can start from
    /// it.
    /// </summary>
    private float _open;
    private float _heals;

    protected override Mesh Model => _painter.Body;

    protected override float Height => MedPodPainter.Height;

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<ChangeHealingStructureAnimationTypeSignal>(OnMove, Object.Lifetime);
        _signalBus.Subscribe<PlayerHealedSignal>(OnHealed, Object.Lifetime);
    }

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, _open, _heals);

    private void OnMove(ChangeHealingStructureAnimationTypeSignal signal)
    {
        var opens =
            signal.NewAnimationType is HealingStructureBakedAnimationFrameTypeEnum.CloseToOpenTransition
                or HealingStructureBakedAnimationFrameTypeEnum.FullyOpened;
        // Without this, the old tween and the new one would both write _open.
        _moving?.Stop();
        var goal =
            _frames.MedPodAnimationFrames[opens ? HealingStructureAnimationFrameTypeEnum.FullyOpened : HealingStructureAnimationFrameTypeEnum.FullyClosed];
        // Starts from the current position, so a reversal doesn't jump: at 0.4, closing runs from
        // 0.4 to 0, though still over the full TransitionTime of the goal.
        _moving = _tweens.Value(_open, opens ? 1 : 0, goal.TransitionTime, open => _open = open, Object.Lifetime).Eased(Ease.CubicInOut);
    }

    private void OnHealed()
    {
        _healing?.Stop();
        // Another healing restarts the effect at 1. CubicIn lets it fade slowly at first: after
        // 0.8 of the 1.6 seconds it is still 1 - 0.5³ = 0.875.
        _healing = _tweens.Value(1, 0, SecondsToHeal, heals => _heals = heals, Object.Lifetime).Eased(Ease.CubicIn);
    }
}
