namespace Quenvell.UI;

/// <summary>Hides its object until the player has met something that hurts.</summary>
public sealed class ShownSinceDanger : SceneComponent
{
    private PlayerHealthManager _health = null!;
    private SignalBus _signalBus = null!;

    public void Init(PlayerHealthManager health, SignalBus signalBus) => (_health, _signalBus) = (health, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<StructuresReloadSignal>(Show, Object.Lifetime);
        Show();
    }

    private void Show() => Object.Active = _health.KnowsDanger;
}
