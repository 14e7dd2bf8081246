namespace Quenvell.Game;

/// <summary>Shows how much of a collection table is found, and celebrates the last find.</summary>
public sealed class TableFinds : SceneComponent
{
    /// <summary>Seconds until the last window is closed and the camera shows the whole table.</summary>
    private const double SecondsToRise = 1;

    private const string Unfound = ". A ? marks the others";

    [Content] private readonly Label _text = null!;
    [Content] private readonly Label _next = null!;
    [Content] private readonly Widget _star = null!;
    [Content] private readonly Widget _allFound = null!;

    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly TableNews _news = null!;
    [Service] private readonly GoldenBanners _banners = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>Words for the text: what can be found, which of it, and how the rest is marked. The isotopes have a legend for that.</summary>
    private (string Things, string Which, string Others) Words => _tables.GetPhysicsTable switch
    {
        PhysicsTableTypeEnum.MendeleevTable => ("elements", "of your universe", Unfound),
        PhysicsTableTypeEnum.IsotopeTable => ("pure isotopes", "of your universe", ""),
        _ => ("matter particles", "of your universe", Unfound), // The others on the table carry forces.
    };

    protected override void Created()
    {
        _signalBus.Subscribe<ClaimResourceRewardsSignal>(OnClaimed, Object.Lifetime);
        _signalBus.Subscribe<ClaimIsotopeRewardsSignal>(OnClaimed, Object.Lifetime);
        _signalBus.Subscribe<ClaimBosonRewardsSignal>(OnClaimed, Object.Lifetime);
        Refresh();
    }

    private void OnClaimed()
    {
        Refresh();
        if (_star.Active) _waits.Start(Celebrate);
    }

    private async Task Celebrate()
    {
        var (things, which, _) = Words;
        _allFound.Find<Label>("Caption").Text = "ALL FOUND";
        _allFound.Find<Label>("Title").Text = $"{_tables.CountFindable(_tables.GetPhysicsTable)} {things}";
        _allFound.Find<Label>("Next").Text = which;
        await _waits.Seconds(SecondsToRise, Object.Lifetime);
        await _banners.Show(_allFound, Object.Lifetime.Part());
    }

    private void Refresh()
    {
        var table = _tables.GetPhysicsTable;
        var (found, all) = (_tables.CountFinds(table), _tables.CountFindable(table));
        _star.Active = _tables.IsComplete(table);
        _next.Text = _news.TellNext(table);
        _next.Active = _next.Text.Length > 0;
        var (things, which, others) = Words;
        _text.Text = _star.Active ? $"You have found all {all} {things} {which}" : $"{found} of {all} {things} found{(found < all ? others : "")}";
    }
}
