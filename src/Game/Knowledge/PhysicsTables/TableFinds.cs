namespace Quenvell.Game;

/// <summary>Shows how much of a collection table is found.</summary>
public sealed class TableFinds : SceneComponent
{
    private const string Unfound = ". A ? marks the others";

    [Content] private readonly Label _text = null!;
    [Content] private readonly Label _next = null!;
    [Content] private readonly Widget _star = null!;

    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly TableNews _news = null!;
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
        _signalBus.Subscribe<ClaimResourceRewardsSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<ClaimIsotopeRewardsSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<ClaimBosonRewardsSignal>(Refresh, Object.Lifetime);
        Refresh();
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
