namespace Quenvell.Game;

/// <summary>Says above a collection table how much of it is found, and celebrates the last find.</summary>
public sealed class TableFinds : SceneComponent
{
    [Content] private readonly Label _text = null!;
    [Content] private readonly Widget _star = null!;

    private PhysicsTableManager _tables = null!;
    private SignalBus _signalBus = null!;

    /// <summary>What there is to find, which of it, and how the rest is told from what nobody finds. The isotopes have a legend for that.</summary>
    private (string Things, string Which, string Others) Words => _tables.GetPhysicsTable switch
    {
        PhysicsTableTypeEnum.MendeleevTable => ("elements", "of your universe", ". A ? marks the others"),
        PhysicsTableTypeEnum.IsotopeTable => ("pure isotopes", "of your universe", ""),
        _ => ("particles", "that can be caught", ""),
    };

    public void Init(PhysicsTableManager tables, SignalBus signalBus) => (_tables, _signalBus) = (tables, signalBus);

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
        if (!_star.Active) return;
        _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.CollectRewards });
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = Object });
    }

    private void Refresh()
    {
        var table = _tables.GetPhysicsTable;
        var (found, all) = (_tables.CountFinds(table), _tables.CountFindable(table));
        _star.Active = _tables.IsComplete(table);
        var (things, which, others) = Words;
        _text.Text = _star.Active ? $"You have found all {all} {things} {which}" : $"{found} of {all} {things} found{(found < all ? others : "")}";
    }
}
