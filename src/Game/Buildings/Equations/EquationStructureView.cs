namespace Quenvell.Game;

/// <summary>Shows the equation structure. Its scales are out of balance as long as an equation waits.</summary>
public sealed class EquationStructureView : StructureView
{
    private const double SecondsToWrite = 0.4;
    private const double SecondsToBalance = 1.4;

    /// <summary>Nothing else asks for the player's eye while he sees what he has solved.</summary>
    private const double SecondsToRead = 5;

    private EquationStructurePainter _painter = null!;
    private EquationManager _equations = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private Limelight _limelight = null!;
    private Waits _waits = null!;
    private float _claimed;
    private float _balance;
    private bool _isBalanced;

    protected override (float From, float To, float Aside)? Hidden => (-6, 36, 20);

    protected override GroundLamp? Lamp => EquationStructurePainter.Lamp(Place);

    private int Claimed => _equations.EquationDataList.Count(static equation => equation.IsClaimed);

    public void Init(EquationStructurePainter painter, EquationManager equations, SignalBus signalBus, Tweens tweens, Limelight limelight, Waits waits) =>
        (_painter, _equations, _signalBus, _tweens, _limelight, _waits) = (painter, equations, signalBus, tweens, limelight, waits);

    protected override void DrawSite(Frame frame, in DrawnSite site) => _painter.DrawSite(frame, site);

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, _claimed, _balance, Size, Solid);

    protected override void Created()
    {
        base.Created();
        _claimed = Claimed;
        _isBalanced = !_equations.IsWaiting;
        _balance = _isBalanced ? 1 : 0;
        _signalBus.Subscribe<EquationClaimSignal>(Write, Object.Lifetime);
        _signalBus.Subscribe<QuestFinishSignal>(Weigh, Object.Lifetime);
    }

    private void Write()
    {
        _tweens.Value(_claimed, Claimed, SecondsToWrite, claimed => _claimed = claimed, Object.Lifetime);
        Weigh();
        _waits.Start(Admire);
    }

    private async Task Admire()
    {
        var moment = Object.Lifetime.Part();
        _limelight.Take(moment);
        await _waits.Seconds(SecondsToRead, moment);
        moment.End();
    }

    /// <summary>The scales swing until they rest, and are heard then.</summary>
    private void Weigh()
    {
        var isBalanced = !_equations.IsWaiting;
        if (isBalanced == _isBalanced) return;
        _isBalanced = isBalanced;
        _tweens.Value(_balance, isBalanced ? 1 : 0, SecondsToBalance, balance => _balance = balance, Object.Lifetime).Eased(Ease.ElasticOut).WhenDone(() =>
        {
            if (isBalanced && IsBuilt) _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.ReachPointSound });
        });
    }
}
