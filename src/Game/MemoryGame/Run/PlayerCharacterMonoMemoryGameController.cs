namespace Quenvell.Game;

/// <summary>Moves the pilot from cell to cell, and lets them fall where the glass breaks.</summary>
public sealed class PlayerCharacterMonoMemoryGameController(MemoryGameSo settings, Tweens tweens, SignalBus signalBus, GameTime time) : IDisposable
{
    /// <summary>Height of a jump, as a share of its length.</summary>
    private const float Arc = 0.2f;

    private readonly Queue<Vector3> _moveQueue = new();
    private Lifetime _replay = new();
    private double _fallenAt;

    /// <summary>The point on which the pilot stands.</summary>
    public Vector3 CharacterPosition { get; private set; }

    public MemoryGameCharacterAnimationStateTypeEnum CharacterAnimationState { get; private set; }

    /// <summary>Jumps alternate between two kinds.</summary>
    public bool IsJumpTypeA { get; private set; }

    /// <summary>How much of the jump has passed, from 0 to 1.</summary>
    public float JumpPart { get; private set; }

    public float SecondsFallen => (float)(time.Elapsed - _fallenAt);

    public void Stand(Vector3 place)
    {
        ClearMoves();
        _replay.End();
        CharacterPosition = place;
        CharacterAnimationState = MemoryGameCharacterAnimationStateTypeEnum.Wait;
    }

    /// <summary>Adds a jump, which starts with the next call of <see cref="PlayMoves"/>.</summary>
    public void AddMove(Vector3 target) => _moveQueue.Enqueue(target);

    public void ClearMoves() => _moveQueue.Clear();

    /// <summary>Makes all jumps that were added, also those that are added meanwhile.</summary>
    public void PlayMoves(Action<Vector3>? landed = null, Action? finished = null)
    {
        _replay.End();
        _replay = new Lifetime();
        Next();

        void Next()
        {
            if (!_moveQueue.TryDequeue(out var target))
            {
                finished?.Invoke();
                return;
            }

            var start = CharacterPosition;
            IsJumpTypeA = !IsJumpTypeA;
            JumpPart = 0;
            CharacterAnimationState = MemoryGameCharacterAnimationStateTypeEnum.Jump;
            tweens.Sequence(_replay)
                .Wait(settings.TimeBetweenJumps)
                .Call(() => signalBus.PlaySound(AudioClipTypeEnum.MemoryGameCharacterJump))
                .Append(tweens.Value(0, 1, settings.JumpDuration, part => Fly(start, target, part), _replay).Eased(Ease.Linear))
                .Call(() => Land(target));
        }

        void Land(Vector3 target)
        {
            CharacterPosition = target;
            CharacterAnimationState = MemoryGameCharacterAnimationStateTypeEnum.Wait;
            signalBus.PlaySound(AudioClipTypeEnum.MemoryGameCharacterLandCorrectCell);
            landed?.Invoke(target);
            Next();
        }
    }

    public void Fall(Action finished)
    {
        _fallenAt = time.Elapsed;
        CharacterAnimationState = MemoryGameCharacterAnimationStateTypeEnum.Fall;
        tweens.Value(
            CharacterPosition.Y, settings.FallingDownY, settings.FallingDownSeconds,
            height => CharacterPosition = CharacterPosition with { Y = height }, _replay)
            .Eased(Ease.QuadIn).WhenDone(finished);
    }

    public void Dispose() => _replay.End();

    private void Fly(Vector3 start, Vector3 target, float part)
    {
        JumpPart = part;
        CharacterPosition = Vector3.Lerp(start, target, part) + new Vector3(0, MathF.Sin(MathF.PI * part) * Vector3.Distance(start, target) * Arc, 0);
    }
}
