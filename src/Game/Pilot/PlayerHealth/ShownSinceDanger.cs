namespace Quenvell.UI;

/// <summary>Hides its object until the player has met something that hurts.</summary>
public sealed class ShownSinceDanger : SceneComponent
{
    [Service] private readonly PlayerHealthManager _health = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<StructuresReloadSignal>(Show, Object.Lifetime);
        Show();
    }

    private void Show() => Object.Active = _health.KnowsDanger;
}
