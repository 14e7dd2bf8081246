/*
 * Plays the stages of a capsule by noting their start times in _motion, from which Draw and
 * Updated derive the present look. The painter draws the capsule, while the drop is a scene object
 * of its own, made from the template of the reward. Open, PlayNext and Exit return tasks that last
 * as long as their animations; they share _motion and _drop, so a caller should await one before
 * it starts the next.
 */
namespace Quenvell.Game;

/// <summary>Shows the capsule on its socket, and the drops that come out of it.</summary>
public sealed class SchrodingerCapsuleController : DrawnComponent
{
    [Service] private readonly CapsulePainter _painter = null!;
    [Service] private readonly Templates _templates = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly CapsuleMotion _motion = new();
    private SceneObject? _drop;
    private Vector3 _light;

    public override void Draw(Frame frame) => _painter.Draw(frame, _motion.At(frame.Time), _light);

    public void Create()
    {
        // A new capsule starts without the drop of the one before. Without a drop this does
        // nothing.
        RemoveDrop();
        _motion.Create(_time.Elapsed);
    }

    public void Knock() => _motion.Knock(_time.Elapsed);

    /// <summary>Ends when the glass has burst and the first drop can be seen, so that hasty clicks don't skip it.</summary>
    public async Task Open(BaseDropRewardData first)
    {
        _motion.Open(_time.Elapsed);
        await _waits.Seconds(CapsuleMotion.SecondsToBurst, Object.Lifetime);
        Show(first);
        // The rest of the opening, so that both waits together last SecondsToOpen.
        await _waits.Seconds(CapsuleMotion.SecondsToOpen - CapsuleMotion.SecondsToBurst, Object.Lifetime);
    }

    /// <summary>Ends when the next drop has replaced the current one.</summary>
    public async Task PlayNext(BaseDropRewardData next)
    {
        _motion.Swap(_time.Elapsed);
        // The drop is exchanged halfway through the swap, and the second wait covers the other
        // half.
        await _waits.Seconds(CapsuleMotion.HalfSwap, Object.Lifetime);
        Show(next);
        await _waits.Seconds(CapsuleMotion.HalfSwap, Object.Lifetime);
    }

    public async Task Exit()
    {
        _motion.Exit(_time.Elapsed);
        await _waits.Seconds(CapsuleMotion.SecondsToExit, Object.Lifetime);
        // Removed only after the wait, so that the drop takes part in the exit.
        RemoveDrop();
    }

    protected override void Created() => Create();

    protected override void Updated()
    {
        // The lower limit keeps the scale above zero even when DropSize is 0. Without a drop
        // nothing is set.
        _drop?.Scale = new Vector3(Math.Max(0.01f, _motion.At(_time.Elapsed).DropSize));
    }

    private void Show(BaseDropRewardData drop)
    {
        RemoveDrop();
        _light = Light.FromColour(drop.Light);
        _drop = _templates.Create(drop.VisualPrefab, Object);
        // The camera of the scene shows just the layer of its own object, so a drop on another
        // layer could stay invisible.
        _drop.Layer = Object.Layer;
        _drop.Position = CapsulePainter.DropPlace;
        // Starts tiny, so that the drop isn't seen at full size before Updated sets its scale.
        _drop.Scale = new Vector3(0.01f);
        _drop.Find<Image>("Icon").Sprite = _assets.GetIcon(drop.ResourceType);
    }

    private void RemoveDrop()
    {
        _drop?.Destroy();
        // Forgotten as well as destroyed, so that Updated doesn't scale a destroyed object.
        _drop = null;
    }
}
