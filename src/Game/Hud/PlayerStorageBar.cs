/*
 * Polls the player's storage on each update and writes the label and the gauge only when the load
 * or the capacity has changed.
 */
namespace Quenvell.UI;

/// <summary>How much the player carries, and how much he can.</summary>
public sealed class PlayerStorageBar : SceneComponent
{
    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _amountText = null!;

    private PlayerStorageManager _storage = null!;
    /// <summary>
    /// Starts with a pair that no real storage has, so the first update writes both widgets.
    /// </summary>
    private (int Carried, int Capacity) _shown = (-1, -1);

    public void Init(PlayerStorageManager storage) => _storage = storage;

    protected override void Enabled() => Updated();

    protected override void Updated()
    {
        var (carried, capacity) = (_storage.ParticlesInPlayerStorageCount, _storage.PlayerStorageCapacity);
        if (_shown == (carried, capacity)) return;
        _shown = (carried, capacity);
        _amountText.Text = $"{carried} / {capacity}";
        // The cast comes before the division, as whole numbers would give 0 for 30 of 40 instead
        // of 0.75.
        _fill.Value = (float)carried / capacity;
    }
}
