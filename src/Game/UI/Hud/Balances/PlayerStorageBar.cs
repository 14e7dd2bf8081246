namespace Quenvell.UI;

/// <summary>Shows how much the player carries and their capacity. A press takes the player to the nearest singularity to unload.</summary>
public sealed class PlayerStorageBar : WidgetComponent<Button>
{
    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _amountText = null!;
    [Content] private readonly Widget _home = null!;

    [Service] private readonly PlayerStorageManager _storage = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly WayToSector _wayToSector = null!;
    [Service] private readonly WayToSite _wayToSite = null!;
    [Service] private readonly WayToPlace _wayToPlace = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private (int Carried, int Capacity) _shown = (-1, -1);

    /// <summary>Whether the player carries something and isn't at the singularity.</summary>
    private bool CanBringHome => _storage.ParticlesInPlayerStorageCount > 0
        && _player.GetPlayerPosition() is { } place && place.Length() > MissionPlace.SingularityRadius;

    protected override void Created() => Widget.Clicked += BringHome;

    protected override void Enabled() => Updated();

    protected override void Updated()
    {
        _home.Active = Widget.Interactable = CanBringHome;
        var (carried, capacity) = (_storage.ParticlesInPlayerStorageCount, _storage.PlayerStorageCapacity);
        Widget.Rest(carried == 0);
        _fill.Value = (float)carried / capacity;
        if (_shown == (carried, capacity)) return;
        _shown = (carried, capacity);
        _amountText.Text = $"{Math.Min(carried, capacity)} / {capacity}"; // Some things also fit into a full storage.
    }

    /// <summary>A solar system has no singularity of its own, and before the first black hole there is none in space.</summary>
    private void BringHome()
    {
        _signalBus.Fire<CloseAllWindowsSignal>(); // They would hide the flight.
        if (_space.IsOverSector || _wayToSector.IsOpen) _wayToSite.Take(Vector3.Zero);
        else _wayToPlace.Take(MissionPlace.Singularity(_views.IsInSpace ? LayerTypeEnum.Atom : _views.CurrentLayerType));
    }
}
