namespace Quenvell.Game;

/// <summary>Shows the equation structure. Its scales are out of balance as long as an equation waits.</summary>
public sealed class EquationStructureView : StructureView
{
    private const double SecondsToWrite = 0.4;
    private const double SecondsToBalance = 1.4;

    private const double SecondsToRead = 5.5;

    [Content] private readonly SolvedEquation _solved = null!;
    [Content] private readonly Widget _chalk = null!;

    private EquationStructurePainter _painter = null!;
    private EquationManager _equations = null!;
    private GroundWave _wave = null!;
    private GameTime _time = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private float _claimed;
    private float _balance;
    private bool _isBalanced;

    protected override (float From, float To, float Aside)? Hidden => (-6, 36, 20);

    protected override GroundLamp? Lamp => EquationStructurePainter.Lamp(Place);

    private int Claimed => _equations.EquationDataList.Count(static equation => equation.IsClaimed);

    public void Init(EquationStructurePainter painter, EquationManager equations, GroundWave wave, GameTime time, SignalBus signalBus, Tweens tweens) =>
        (_painter, _equations, _wave, _time, _signalBus, _tweens) = (painter, equations, wave, time, signalBus, tweens);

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

    /// <summary>While somebody stands behind the board there is nothing to read on it.</summary>
    protected override void Updated()
    {
        base.Updated();
        _chalk.Active = IsBuilt && Solid >= 1;
    }

    private void Write(EquationClaimSignal signal)
    {
        _tweens.Value(_claimed, Claimed, SecondsToWrite, claimed => _claimed = claimed, Object.Lifetime).After(SecondsToRead - SecondsToWrite);
        Weigh();
        Present(SecondsToRead);
        if (_equations.GetDescription(signal.Id) is { } equation) _solved.Show(equation, _equations.TellGain(equation), SecondsToRead);
        _wave.Begin(Place, _time.Elapsed + SolvedEquation.SecondsToWrite); // The world has one law more, and shows it.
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
