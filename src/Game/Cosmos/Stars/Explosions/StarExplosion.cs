namespace Quenvell.Game;

/// <summary>
/// Lets the player watch when the star of the current solar system explodes. They can't act until the core appears or they leave the system.
/// </summary>
public sealed class StarExplosion(
    SpaceMediator space, StarMediator stars, StarExplosionParticles particles, TutorialManager tutorials, PlayerHolds holds, GameTime time, Waits waits,
    SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ITickable
{
    private const double SecondsToCore = 4;

    private StarData? _star;
    private double _begin;
    private Lifetime? _watch;
    private bool _hasThrown;

    /// <summary>Whether the player sees an explosion now. Another star doesn't interrupt it.</summary>
    private bool IsAnySeen => _watch is not null || (space.ShownStar is { } star && SecondsSince(star) < StarExplosionPainter.End);

    public void Initialize()
    {
        signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, lifetime);
        signalBus.Subscribe<SpaceActivateLayerSignal>(Leave, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(Leave, lifetime);
    }

    public void Tick()
    {
        if (_watch is null || _star is not { } star) return;
        if (space.ShownStar != star)
        {
            Leave();
            return;
        }

        var seconds = time.Elapsed - _begin;
        if (seconds < StarExplosionPainter.Burst || star.CurrentStarState == StarStateEnum.Explosion) return;
        if (!_hasThrown)
        {
            _hasThrown = true;
            particles.Throw(star);
        }

        if (seconds < SecondsToCore) return;
        Leave();
        signalBus.Fire(new StarCoreSpawnSignal { UID = star.StarUID });
    }

    /// <summary>Returns the seconds since the star began to explode, or null if another star has exploded since then.</summary>
    public float? SecondsSince(StarData star) => star == _star ? (float)(time.Elapsed - _begin) : null;

    /// <summary>Whether the player is watching the explosion of this star, and its core hasn't appeared yet.</summary>
    public bool IsWatched(StarData star) => star == _star && _watch is not null;

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.Explosion && stars.GetDataFromSave(signal.GUID) is { } exploding) Sound(exploding);
        if (signal.StarState == StarStateEnum.Explosion && !IsAnySeen)
        {
            (_star, _begin) = (stars.GetDataFromSave(signal.GUID), time.Elapsed);
            _hasThrown = false;
        }

        if (space.ShownStar is not { } star || star.StarUID != signal.GUID) return;

        // A player who arrives during the explosion has missed its particles. They are thrown out with the core instead.
        if (signal.StarState == StarStateEnum.StarCore && !IsWatched(star)) particles.Throw(star);
        if (signal.StarState != StarStateEnum.Explosion) return;
        if (!tutorials.IsTutorialDone(TutorialTypeEnum.StarCoreTutorial))
            signalBus.Fire(new StarExplosionLabelWindowSignal { Text = "Star's exploding" });

        signalBus.Fire<StarExplosionSignal>();
        if (_watch is not null) return;
        _watch = holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons | PlayerHoldEnum.Storage);
    }

    private void Sound(StarData star) => waits.Start(async () =>
    {
        await waits.Milliseconds(1000 * StarExplosionPainter.Burst, lifetime);
        if (space.ShownStar == star) signalBus.PlaySound(AudioClipTypeEnum.ExplosionSound);
    });

    private void Leave()
    {
        if (_watch is null) return;
        _watch.End();
        _watch = null;
        signalBus.Fire(WindowSignal.Close(WindowTypeEnum.StarExplosionLabelWindow));
    }
}
