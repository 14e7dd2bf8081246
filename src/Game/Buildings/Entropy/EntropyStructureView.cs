namespace Quenvell.Game;

/// <summary>Shows the entropy structure. When a number is found, the die is thrown to show it. Afterwards, one more stone is in order.</summary>
public sealed class EntropyStructureView : StructureView
{
    private const double SecondsToFold = 0.2;
    private const double SecondsToReturn = 0.6;
    private const double SecondsToOrder = 0.5;

    [Content] private readonly VantorNumberReveal _number = null!;

    [Service] private readonly EntropyStructurePainter _painter = null!;
    [Service] private readonly EntropyManager _entropy = null!;
    [Service] private readonly EntropySO _settings = null!;
    [Service] private readonly GroundWave _wave = null!;
    [Service] private readonly WideView _view = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly Limelight _limelight = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly Tweens _tweens = null!;

    private DiceRollSimulationController _dice = null!;
    private float _found;
    private float _size = 1;
    private Lifetime _throw = new();
    private bool _isFirst;
    private bool _hasRisen;

    protected override HidingArea? Hidden => new(-3, 24, 11);

    protected override GroundLamp? Lamp => _dice.IsRolling
        ? DicePainter.Lamp(Place + _dice.Dice, Math.Clamp(_dice.SecondsAtRest * 5, 0, 1))
        : EntropyStructurePainter.Lamp(Place);

    protected override void DrawSite(Frame frame, in DrawnSite site) => _painter.DrawSite(frame, site);

    protected override void DrawBuilt(Frame frame)
    {
        _dice.Draw(frame, Place);
        if (!_dice.IsRolling) _painter.Draw(frame, Place, _found, _size * Size, solid: Solid);
    }

    protected override void Created()
    {
        base.Created();
        _found = _entropy.VantorPlayerNumber - 1;
        _dice = Object.Get<DiceRollSimulationController>()!;
        _dice.DiceRollStateChange += OnDiceRollStateChanged;
        _signalBus.Subscribe<ClaimVantorNumberSignal>(OnClaim, Object.Lifetime);
    }

    protected override void Updated()
    {
        base.Updated();
        var isShown = IsBuilt && _dice is { IsRolling: true, SecondsAtRest: > 0 };
        if (isShown && !_number.Object.Active && IsThere) _view.Open(); // Otherwise the number would rise out of the picture.
        _number.Object.Active = isShown;
        if (!isShown) return;
        _number.Show(_dice.Dice, _dice.SecondsAtRest, _dice.SecondsToRead, _view.Scale);
        if (_hasRisen || _dice.SecondsAtRest < VantorNumberReveal.RiseSeconds) return;
        Change();
    }

    private void OnClaim(ClaimVantorNumberSignal signal)
    {
        var number = _settings.Numbers.Find(known => known.VantorNumberEnum == signal.VantorNumber)!;
        _number.Say(number);
        _hasRisen = false;
        _throw.End();
        _throw = Object.Lifetime.Part();
        _limelight.Take(_throw);
        _isFirst = signal.VantorNumber == VantorNumberEnum.First_vantor_number;
        if (_isFirst)
        {
            _holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Pointer, _throw); // The player must see the first throw.
            _wave.HideUntilNext();
        }

        _dice.Roll((int)signal.VantorNumber);
    }

    private void OnDiceRollStateChanged(DiceRollStateChangeTypeEnum state)
    {
        if (state == DiceRollStateChangeTypeEnum.DiceRollStarted) MakeRoom();
        else if (state == DiceRollStateChangeTypeEnum.DiceRollPreEndingEvent) GiveBack();
        else if (state == DiceRollStateChangeTypeEnum.ReplaceDiceWithUI) Return();
    }

    /// <summary>Hides everything that could cover the number.</summary>
    private void MakeRoom()
    {
        _holds.Take(this, PlayerHoldEnum.Hud | PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels, _throw);
        _tweens.Value(_size, 0, SecondsToFold, size => _size = size, Object.Lifetime).On(this);
    }

    /// <summary>Shows that the number takes effect in the world from now on.</summary>
    private void Change()
    {
        _hasRisen = true;
        _wave.Begin(Place + _dice.Dice, _time.Elapsed);
    }

    private void GiveBack()
    {
        if (!_hasRisen) Change();
        _throw.End();
        _view.Close();
        var leadsOn = _isFirst && _entropy.IsNextOpen; // Otherwise the window would only hide the reward for this number.
        _isFirst = false;
        if (!leadsOn) return;
        _signalBus.Fire(new OpenVantorWindowAfterClaimedSignal { VantorNumberEnum = _entropy.VantorPlayerNumber });
    }

    private void Return()
    {
        _tweens.Stop(this);
        _tweens.Value(0, 1, SecondsToReturn, size => _size = size, Object.Lifetime).Eased(Ease.BackOut).On(this);
        _tweens.Value(_found, _entropy.VantorPlayerNumber - 1, SecondsToOrder, found => _found = found, Object.Lifetime).After(SecondsToReturn);
    }
}
