namespace Quenvell.UI;

/// <summary>Shows how much the player carries and their capacity. A press takes the player to the singularity to unload.</summary>
public sealed class PlayerStorageBar : WidgetComponent<Button>
{
    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _amountText = null!;
    [Content] private readonly Widget _home = null!;

    private PlayerStorageManager _storage = null!;
    private GameECSViewsManager _views = null!;
    private PlayerManager _player = null!;
    private SignalBus _signalBus = null!;
    private (int Carried, int Capacity) _shown = (-1, -1);

    /// <summary>Whether the player carries something and isn't at the singularity.</summary>
    private bool CanBringHome => _storage.ParticlesInPlayerStorageCount > 0 && !_views.IsInSpace
        && _player.GetPlayerPosition() is { } place && place.Length() > MissionPlace.SingularityRadius;

    public void Init(PlayerStorageManager storage, GameECSViewsManager views, PlayerManager player, SignalBus signalBus) =>
        (_storage, _views, _player, _signalBus) = (storage, views, player, signalBus);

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
