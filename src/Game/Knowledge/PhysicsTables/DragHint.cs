namespace Quenvell.Game;

/// <summary>Says what the pointer can do on a collection table, until the player has done it.</summary>
public sealed class DragHint : SceneComponent
{
    private const float FadePerSecond = 3;

    /// <summary>In pixels, all in all.</summary>
    private const float Understood = 60;

    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private float _dragged;

    public void Init(SignalBus signalBus, GameTime time) => (_signalBus, _time) = (signalBus, time);

    protected override void Created() => _signalBus.Subscribe<PhysicsTableSwipeSignal>(signal => _dragged += signal.Delta.Length(), Object.Lifetime);

    protected override void Updated()
    {
        if (_dragged >= Understood) ((Widget)Object).Alpha = Math.Max(0, ((Widget)Object).Alpha - FadePerSecond * _time.Delta);
    }
}
