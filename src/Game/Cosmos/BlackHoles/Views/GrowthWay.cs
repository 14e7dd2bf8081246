namespace Quenvell.UI;

/// <summary>Says how many stars must still end around a black hole before it can grow, and leads the player to the next one.</summary>
public sealed class GrowthWay : SceneComponent
{
    [Content] private readonly Label _growthNote = null!;
    [Content] private readonly Button _onwardButton = null!;
    [Content] private readonly SitePrice _onwardPrice = null!;

    [Service] private readonly BlackHoleUpgrades _growth = null!;
    [Service] private readonly WayToNextStar _wayToNext = null!;
    [Service] private readonly WayToSite _wayToSite = null!;
    [Service] private readonly GameTime _time = null!;

    private BlackHoleData? _blackHole;
    private Action? _goOn;

    /// <summary>Whether the player is at the black hole itself, so that no way leads there.</summary>
    public bool IsAtBlackHole { get; set; }

    public void Show(BlackHoleData? blackHole)
    {
        _blackHole = blackHole;
        Look();
    }

    protected override void Created() => _onwardButton.Clicked += () => _goOn?.Invoke();

    /// <summary>Other stars may have ended in the meantime.</summary>
    protected override void Updated()
    {
        if (_time.IsLookDue()) Look();
    }

    private void Look()
    {
        if (_blackHole is not { } blackHole) return;
        _growthNote.Text = _growth.TellNeed(blackHole);
        var next = _wayToNext.Find(blackHole);
        _onwardButton.Active = next is not null || !IsAtBlackHole;
        _onwardButton.Find<Label>("Text").Text = next is null ? "To the black hole" : "To the next star";
        _onwardPrice.Show(next?.Site);
        _goOn = next?.Take ?? (() => _wayToSite.Take(blackHole.WorldPosition));
    }
}
