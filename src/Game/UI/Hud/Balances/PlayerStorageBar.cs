namespace Quenvell.UI;

/// <summary>Shows how much the player carries, and their capacity. A press takes the player to the singularity to unload.</summary>
public sealed class PlayerStorageBar : WidgetComponent<Button>
{
    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _amountText = null!;
    [Content] private readonly Widget _home = null!;

    private readonly DrainingLoad _load = new();
    private PlayerStorageManager _storage = null!;
    private GameECSViewsManager _views = null!;
    private PlayerManager _player = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private (int Carried, int Capacity) _shown = (-1, -1);

    /// <summary>Whether the player carries something and isn't at the singularity.</summary>
    private bool CanBringHome => _storage.ParticlesInPlayerStorageCount > 0 && _views.CurrentLayerType != LayerTypeEnum.Space
        && _player.GetPlayerPosition() is { } place && place.Length() > MissionPlace.SingularityRadius;

    public void Init(PlayerStorageManager storage, GameECSViewsManager views, PlayerManager player, SignalBus signalBus, GameTime time) =>
        (_storage, _views, _player, _signalBus, _time) = (storage, views, player, signalBus, time);

    protected override void Created() => Widget.Clicked += () =>
    {
        if (_views.CurrentLayerType == LayerTypeEnum.Space) return; // The singularity is in the other layers.
        _signalBus.Fire<CloseAllWindowsSignal>(); // They would hide the flight.
        _signalBus.Fire(new PlaceClickSignal(Vector3.Zero));
    };

    protected override void Enabled() => Updated();

    protected override void Updated()
    {
        _home.Active = CanBringHome;
        var (carried, capacity) = (_storage.ParticlesInPlayerStorageCount, _storage.PlayerStorageCapacity);
        _fill.Value = (float)carried / capacity;
        _fill.Kept = _storage.KeptRatio;
        var shown = ((int)MathF.Ceiling(_load.Tick(carried, _time.Delta)), capacity);
        if (_shown == shown) return;
        _shown = shown;
        _amountText.Text = $"{_shown.Carried} / {capacity}";
    }
}
