namespace Quenvell.Game;

/// <summary>Says above a collection table how much of it is found, and celebrates the last find.</summary>
public sealed class TableFinds : SceneComponent
{
    [Content] private readonly Label _text = null!;
    [Content] private readonly Widget _star = null!;

    private PhysicsTableManager _tables = null!;
    private SignalBus _signalBus = null!;

    private string Things => _tables.GetPhysicsTable switch
    {
        PhysicsTableTypeEnum.MendeleevTable => "elements",
        PhysicsTableTypeEnum.IsotopeTable => "isotopes",
        _ => "particles",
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
        _text.Text = _star.Active ? $"You have found all {all} {Things} of your universe"
            : $"{found} of {all} {Things} found{(found < all ? ". A ? marks the others" : "")}";
    }
}
