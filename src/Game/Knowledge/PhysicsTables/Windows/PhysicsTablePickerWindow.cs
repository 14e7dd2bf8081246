/*
 * Offers three buttons, each with a small map of its table and a mark for waiting rewards. Clicks
 * are wired up on creation, while maps and marks are refreshed each time the window is enabled, so
 * they follow the player's progress. A choice opens the table scene and closes this window.
 */
namespace Quenvell.Game;

/// <summary>Lets the player choose a collection table. Tables with finds to claim are marked.</summary>
public sealed class PhysicsTablePickerWindow : SceneComponent
{
    [Content] private readonly Button _buttonMendeleev = null!;
    [Content] private readonly Button _buttonIsotope = null!;
    [Content] private readonly Button _buttonBoson = null!;

    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly TableMaps _maps = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>
    /// The one place that pairs buttons with tables. Both the click handlers and the refresh go
    /// through it, so a new table needs an entry here.
    /// </summary>
    private (Button Button, PhysicsTableTypeEnum Table)[] Choices =>
    [
        (_buttonMendeleev, PhysicsTableTypeEnum.MendeleevTable), (_buttonIsotope, PhysicsTableTypeEnum.IsotopeTable),
        (_buttonBoson, PhysicsTableTypeEnum.BosonTable),
    ];

    protected override void Created()
    {
        // Each pass has its own button and table, so every handler keeps the table of its own
        // button.
        foreach (var (button, table) in Choices) button.Clicked += () => Open(table);
    }

    protected override void Enabled()
    {
        _tables.ReadAhead();
        foreach (var (button, table) in Choices)
        {
            button.Find<TablePicture>("Picture").Show(_maps.Draw(table));
            button.Find("Mark")!.Active = _tables.HasClaims(table);
        }
    }

    private void Open(PhysicsTableTypeEnum table)
    {
        _signalBus.Fire(new PhysicsTableSceneSignal { State = true, Table = table });
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.PhysicsTablePickerWindow));
    }
}
