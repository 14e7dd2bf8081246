namespace Quenvell.Game;

/// <summary>Shows what several capsules held, until the player takes it.</summary>
public sealed class CapsuleSum : WidgetComponent
{
    private const int MostInRow = 9, MostTreasuresInRow = 4;
    private const float MostOfWidth = 0.97f;

    /// <summary>Height of the balances at the upper edge and of the margins.</summary>
    private const float OtherHeight = 86;

    [Content] private readonly Label _title = null!;
    [Content] private readonly ItemList _treasures = null!;
    [Content] private readonly ItemList _finds = null!;
    [Content] private readonly Button _okButton = null!;

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private IReadOnlyList<BaseDropRewardData> _shown = [];

    public event Action? Taken;

    /// <returns>Whether there is room above the list for the best find.</returns>
    public bool Show(CapsuleHaul haul)
    {
        var (treasures, others) = (haul.Treasures, haul.Others);
        _shown = [.. treasures, .. others];
        _title.Text = haul.Title;
        _treasures.Object.Active = treasures.Count > 0;
        _treasures.Show<CapsuleFind, BaseDropRewardData>(treasures, static (cell, find) => cell.Show(find));
        var rows = Math.Max(1, (others.Count + MostInRow - 1) / MostInRow);
        ((GridLayout)_finds.Object).Columns = (others.Count + rows - 1) / rows; // Fills all rows evenly.
        _finds.Show<CapsuleFind, BaseDropRewardData>(others, static (cell, find) => cell.Show(find));
        Object.Active = true;
        return rows == 1 && treasures.Count <= MostTreasuresInRow;
    }

    protected override void Created()
    {
        _okButton.Clicked += Take;
        _windows.AddPanel(Widget);
    }

    /// <summary>A long list shrinks, so that the balances stay in sight. It stays at the lower edge.</summary>
    protected override void Updated()
    {
        var (room, size) = (Widget.Canvas!.Area.Size, Widget.Area.Size);
        var scale = MathF.Min(1, MathF.Min(room.X * MostOfWidth / size.X, (room.Y - OtherHeight) / size.Y));
        Widget.Scale = new Vector3(scale);
        Widget.Position = new Vector3(0, size.Y * (1 - scale) / 2, 0);
    }

    /// <summary>Each resource flies to its balance in the HUD.</summary>
    private void Take()
    {
        foreach (var (find, cell) in _shown.Zip(_treasures.Rows.Concat(_finds.Rows)))
        {
            if (find is ResourceDropRewardData)
                _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [find.ResourceType], EmitterRect = (Widget)cell });
        }

        Object.Active = false;
        Taken?.Invoke();
    }
}
