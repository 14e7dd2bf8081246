namespace Quenvell.UI;

/// <summary>Shows how much the player carries and their capacity. A press takes the player to the singularity to unload.</summary>
public sealed class PlayerStorageBar : WidgetComponent<Button>
{
    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _amountText = null!;
    [Content] private readonly Widget _home = null!;

    [Service] private readonly PlayerStorageManager _storage = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private (int Carried, int Capacity) _shown = (-1, -1);

    /// <summary>Whether the player carries something and isn't at the singularity.</summary>
    private bool CanBringHome => _storage.ParticlesInPlayerStorageCount > 0 && !_views.IsInSpace
        && _player.GetPlayerPosition() is { } place && place.Length() > MissionPlace.SingularityRadius;

    protected override void Created() => Widget.Clicked += () =>
    {
        _signalBus.Fire<CloseAllWindowsSignal>(); // They would hide the flight.
        _signalBus.Fire(new PlaceClickSignal(Vector3.Zero));
    };

    protected override void Enabled() => Updated();

    protected override void Updated()
    {
        _home.Active = Widget.Interactable = CanBringHome;
        var (carried, capacity) = (_storage.ParticlesInPlayerStorageCount, _storage.PlayerStorageCapacity);
        Widget.Rest(carried == 0);
        _fill.Value = (float)carried / capacity;
        if (_shown == (carried, capacity)) return;
        _shown = (carried, capacity);
        _amountText.Text = $"{Math.Min(carried, capacity)} / {capacity}"; // Tachyons fit into a full storage.
    }
}
