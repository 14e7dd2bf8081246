namespace Quenvell.UI;

/// <summary>How much the player carries, and how much he can.</summary>
public sealed class PlayerStorageBar : SceneComponent
{
    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _amountText = null!;

    private readonly DrainingLoad _load = new();
    private PlayerStorageManager _storage = null!;
    private GameTime _time = null!;
    private (int Carried, int Capacity) _shown = (-1, -1);

    public void Init(PlayerStorageManager storage, GameTime time) => (_storage, _time) = (storage, time);

    protected override void Enabled() => Updated();

    protected override void Updated()
    {
        var (carried, capacity) = (_storage.ParticlesInPlayerStorageCount, _storage.PlayerStorageCapacity);
        _fill.Value = (float)carried / capacity;
        var shown = ((int)MathF.Ceiling(_load.Tick(carried, _time.Delta)), capacity);
        if (_shown == shown) return;
        _shown = shown;
        _amountText.Text = $"{_shown.Carried} / {capacity}";
    }
}
