namespace Quenvell.Game;

/// <summary>Shows what several capsules held, until the player takes it.</summary>
public sealed class CapsuleSum : WidgetComponent
{
    private const int MostInRow = 9;
    private const float MostOfScreen = 0.97f;

    [Content] private readonly Label _title = null!;
    [Content] private readonly ItemList _treasures = null!;
    [Content] private readonly ItemList _finds = null!;
    [Content] private readonly Button _okButton = null!;

    private WindowsModel _windows = null!;
    private SignalBus _signalBus = null!;
    private CapsuleHaul _haul = null!;

    public event Action? Taken;

    public void Init(WindowsModel windows, SignalBus signalBus) => (_windows, _signalBus) = (windows, signalBus);

    /// <returns>Whether there is room above the list for the best find.</returns>
    public bool Show(CapsuleHaul haul)
    {
        _haul = haul;
        _title.Text = haul.Title;
        _treasures.Object.Active = haul.HasGolden;
        _treasures.Show<CapsuleFind, BaseDropRewardData>(haul.Treasures, static (cell, find) => cell.Show(find));
        var rows = Math.Max(1, (haul.Others.Count + MostInRow - 1) / MostInRow);
        ((GridLayout)_finds.Object).Columns = (haul.Others.Count + rows - 1) / rows; // Fills all rows evenly.
        _finds.Show<CapsuleFind, BaseDropRewardData>(haul.Others, static (cell, find) => cell.Show(find));
        Object.Active = true;
        return rows == 1;
    }

    protected override void Created()
    {
        _okButton.Clicked += Take;
        _windows.AddPanel(Widget);
    }

    /// <summary>On a small screen the list shrinks, and stays at the lower edge.</summary>
    protected override void Updated()
    {
        var (room, size) = (Widget.Canvas!.Area.Size, Widget.Area.Size);
        var scale = MathF.Min(1, MathF.Min(room.X / size.X, room.Y / size.Y) * MostOfScreen);
        Widget.Scale = new Vector3(scale);
        Widget.Position = new Vector3(0, size.Y * (1 - scale) / 2, 0);
    }

    /// <summary>Each resource flies to its balance in the HUD.</summary>
    private void Take()
    {
        foreach (var (find, cell) in _haul.Treasures.Zip(_treasures.Rows).Concat(_haul.Others.Zip(_finds.Rows)))
        {
            if (find is ResourceDropRewardData)
                _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [find.ResourceType], EmitterRect = (Widget)cell });
        }

        Object.Active = false;
        Taken?.Invoke();
    }
}
