/*
 * Moves and draws the pilot in two steps. LateUpdated reads the character's position and feeds it
 * to the motion, and Draw hands the painter the motion's earlier and current poses, with other
 * limbs during a jump or fall. Created has to run before both, since they use the painter that it
 * makes.
 */
namespace Quenvell.MemoryGame.UI;

public sealed class MemoryGamePilot : DrawnComponent
{
    /// <summary>Factor for the speed from which the pilot's leaning is calculated.</summary>
    private const float Leaning = 2.2f;

    /// <summary>
    /// A longer move than this between two updates counts as a change of place, not as running, so
    /// it causes no leaning.
    /// </summary>
    private const float Leap = 12;

    /// <summary>The pilot stands near the front edge of the cell, to hide less of the cells behind.</summary>
    private static readonly Vector3 ToFront = new(-0.9f, 0, -0.9f);

    [Service] private readonly MemoryGameSo _settings = null!;
    [Service] private readonly MemoryGameCamera _camera = null!;
    [Service] private readonly PlayerCharacterMonoMemoryGameController _character = null!;
    [Service] private readonly PilotPainter _player = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private readonly PilotMotion _motion = new();
    private PilotPainter _painter = null!;
    private Vector3 _place;

    public override void Draw(Frame frame) => _painter.Draw(frame, Held(_motion.Before), Held(_motion.Now));

    /// <summary>
    /// A painter of its own keeps the scale and shadow set in LateUpdated away from the injected
    /// one, which only lends its jetpack.
    /// </summary>
    protected override void Created() => _painter = new PilotPainter(_assets) { Jetpack = _player.Jetpack };

    protected override void LateUpdated()
    {
        _painter.Scale = float.Lerp(1, _settings.CharacterScale, _camera.Depth);
        _painter.HasShadow = _character.CharacterAnimationState != MemoryGameCharacterAnimationStateTypeEnum.Fall && _character.CharacterPosition.Y >= 0;
        var before = _place;
        var now = _character.CharacterPosition;
        _place = now;
        // The height of the middle grows with the scale: 7.3 above the character at scale 1, and
        // 14.3 at scale 2.
        var middle = now + ToFront + new Vector3(0, 7 * _painter.Scale + 0.3f, 0);
        // Dividing the move by the length of a tick gives a speed, which holds only if this runs
        // once per tick.
        if (Vector3.Distance(before, now) > Leap) _motion.Jump(middle);
        else _motion.Tick(middle, (now - before).Flat() / GameTime.TickSeconds * Leaning);
    }

    /// <summary>
    /// Only the limbs are replaced; the rest of the pose stays as the motion made it. Both poses of
    /// a frame get the same jump part or fall time.
    /// </summary>
    private PilotPose Held(in PilotPose pose) => _character.CharacterAnimationState switch
    {
        MemoryGameCharacterAnimationStateTypeEnum.Jump => pose with
        {
            Limbs = MemoryGameLimbs.Jump(pose.Limbs, _character.JumpPart, _character.IsJumpTypeA),
        },
        MemoryGameCharacterAnimationStateTypeEnum.Fall => pose with { Limbs = MemoryGameLimbs.Fall(pose.Limbs, _character.SecondsFallen) },
        _ => pose,
    };
}
