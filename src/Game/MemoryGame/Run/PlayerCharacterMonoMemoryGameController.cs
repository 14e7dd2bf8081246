namespace Quenvell.Game;

/// <summary>Moves the pilot from cell to cell, and lets them fall where the glass breaks.</summary>
public sealed class PlayerCharacterMonoMemoryGameController(MemoryGameSo settings, Tweens tweens, SignalBus signalBus, GameTime time) : IDisposable
{
    /// <summary>Height of a jump, as a share of its length.</summary>
    private const float Arc = 0.2f;

    /// <summary>Duration of a jump, relative to the jump before. This keeps long ways short.</summary>
    private const float Quickening = 0.92f;

    private const float ShortestJump = 0.5f;

    /// <summary>Duration of a jump after the player has pressed to hurry, relative to a normal one.</summary>
    private const float Hurried = 0.4f;

    /// <summary>Additional height of a jump with a somersault.</summary>
    private const float SomersaultHeight = 4;
    private const float SomersaultTime = 1.3f;

    private readonly Queue<Vector3> _moveQueue = new();
    private Lifetime _replay = new();
    private double _fallenAt;
    private float _haste = 1;

    /// <summary>The point on which the pilot stands.</summary>
    public Vector3 CharacterPosition { get; private set; }

    public MemoryGameCharacterAnimationStateTypeEnum CharacterAnimationState { get; private set; }

    /// <summary>Jumps alternate between two kinds.</summary>
    public bool IsJumpTypeA { get; private set; }

    /// <summary>How much of the jump has passed, from 0 to 1.</summary>
    public float JumpPart { get; private set; }

    public bool IsSomersault { get; private set; }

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

    /// <summary>Speeds up all remaining jumps of this way.</summary>
    public void Hurry() => _haste = Hurried;

    public void ClearMoves() => _moveQueue.Clear();

    /// <summary>Makes all jumps that were added, also those that are added meanwhile.</summary>
    /// <param name="isTriumph">Whether the last jump is a somersault.</param>
    public void PlayMoves(Action<Vector3>? landed = null, Action? finished = null, bool isTriumph = false)
    {
        _replay.End();
        _replay = new Lifetime();
        var pace = 1f;
        _haste = 1;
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
            IsSomersault = isTriumph && _moveQueue.Count == 0;
            var seconds = settings.JumpDuration * _haste * (IsSomersault ? SomersaultTime : pace);
            tweens.Sequence(_replay)
                .Wait(settings.TimeBetweenJumps * pace * _haste)
                .Call(() => Play(AudioClipTypeEnum.MemoryGameCharacterJump))
                .Append(tweens.Value(0, 1, seconds, part => Fly(start, target, part), _replay).Eased(Ease.Linear))
                .Call(() => Land(target));
            pace = Math.Max(ShortestJump, pace * Quickening);
        }

        void Land(Vector3 target)
        {
            CharacterPosition = target;
            CharacterAnimationState = MemoryGameCharacterAnimationStateTypeEnum.Wait;
            Play(AudioClipTypeEnum.MemoryGameCharacterLandCorrectCell);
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
        var height = Vector3.Distance(start, target) * Arc + (IsSomersault ? SomersaultHeight : 0);
        CharacterPosition = Vector3.Lerp(start, target, part) + new Vector3(0, MathF.Sin(MathF.PI * part) * height, 0);
    }

    private void Play(AudioClipTypeEnum sound) => signalBus.PlaySound(sound);
}
