/*
 * Fills a panel of debug labels with frame and tick times, memory use, particle count and the
 * player's items. Enabled records a starting time and allocation count, and Updated compares the
 * current values with that pair. Once half a second or more has passed, Updated rewrites the
 * labels and moves the pair forward, so each rate covers only the time since the last look.
 */
using System.Globalization;

namespace Quenvell.UI;

/// <summary>Shows the time for a frame and a tick, the memory in use and the player's equipment.</summary>
public sealed class DebugFigures : SceneComponent
{
    private const double SecondsBetweenLooks = 0.5;
    private const double Megabyte = 1024 * 1024;

    [Content] private readonly Label _pictureTime = null!;
    [Content] private readonly Label _tickTime = null!;
    [Content] private readonly Label _memory = null!;
    [Content] private readonly Label _garbage = null!;
    [Content] private readonly Label _particles = null!;
    [Content] private readonly Label _equipment = null!;

    [Service] private readonly IHost _host = null!;
    [Service] private readonly TimeProvider _clock = null!;
    [Service] private readonly PlayerEquipmentManager _owned = null!;
    [Service] private readonly World _world = null!;

    private Query _drifting = null!;
    private long _lastLook;
    private long _lastAllocated;

    protected override void Created() => _drifting = _world.Query<ParticleComponentData>();

    /// <summary>
    /// Restarts both starting values together, so time and allocations from while the panel was
    /// disabled don't enter the first rate.
    /// </summary>
    protected override void Enabled() => (_lastLook, _lastAllocated) = (_clock.GetTimestamp(), GC.GetTotalAllocatedBytes());

    protected override void Updated()
    {
        var seconds = _clock.GetElapsedTime(_lastLook).TotalSeconds;
        // Leaving before any text is built keeps the panel's own garbage out of most updates.
        if (seconds < SecondsBetweenLooks) return;
        var allocated = GC.GetTotalAllocatedBytes();
        Write(_pictureTime, $"{_host.Pace.PictureTime:0.0} ms a picture");
        Write(_tickTime, $"{_host.Pace.TickTime:0.00} ms a tick");
        Write(_memory, $"{Environment.WorkingSet / Megabyte:0} MB, {GC.GetTotalMemory(forceFullCollection: false) / Megabyte:0} managed");
        // Dividing by the measured time, not by the half second, keeps the rate right when a look
        // comes late: 3 MB in 0.6 seconds give 5.00. The number of runs is a total since the
        // program started.
        Write(_garbage, $"{(allocated - _lastAllocated) / Megabyte / seconds:0.00} MB of garbage a second, {GC.CollectionCount(0)} runs");
        Write(_particles, $"{_drifting.Count} particles drift");
        _equipment.Text = _owned.AvailableItems.Count == 0 ? "Nothing to wear" : string.Join(' ', _owned.AvailableItems.Select(Tell));
        _lastLook = _clock.GetTimestamp();
        _lastAllocated = allocated;
    }

    /// <summary>Describes an item, with the seconds until it expires.</summary>
    private string Tell(PlayerCharacterEquipmentItemSaveData item) =>
        item.IsExpiryDate ? $"({item.EquipmentType})({(item.ExpiryDate - _clock.GetUtcNow().UtcDateTime).TotalSeconds:0})" : $"({item.EquipmentType})";

    /// <summary>
    /// Takes a FormattableString because a plain string would already be formatted in the system's
    /// culture. This way the decimal sign is a point everywhere.
    /// </summary>
    private static void Write(Label label, FormattableString text) => label.Text = text.ToString(CultureInfo.InvariantCulture);
}
