/*
 * Draws either the entropy structure or the die, and switches between them by following a throw.
 * ClaimVantorNumberSignal starts the throw in OnClaim, and the stages that the dice controller
 * reports then lead through MakeRoom, GiveBack and Return. EntropyManager has already advanced
 * when the signal arrives, so _found keeps the old count until Return animates it to the new one.
 * _throw lasts while the player waits for the result, and EntropyManager.Throw shares it with the
 * billboard.
 */
namespace Quenvell.Game;

/// <summary>Shows the entropy structure. When a number is found, the die is thrown to show it. Afterwards, one more stone is in order.</summary>
public sealed class EntropyStructureView : StructureView
{
    private const double SecondsToFold = 0.2;
    private const double SecondsToReturn = 0.6;
    private const double SecondsToOrder = 0.5;

    [Service] private readonly EntropyStructurePainter _painter = null!;
    [Service] private readonly EntropyManager _entropy = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;

    private DiceRollSimulationController _dice = null!;
    private float _found;
    private float _size = 1;
    private Lifetime _throw = new();
    private bool _isFirst;

    protected override HidingArea? Hidden => new(-3, 24, 11);

    /// <summary>
    /// The value for the die's lamp rises from 0 to 1 in the first 0.2 seconds at rest.
    /// SecondsAtRest is negative before that, which the clamp turns into 0.
    /// </summary>
    protected override GroundLamp? Lamp => _dice.IsRolling
        ? DicePainter.Lamp(Place + _dice.Dice, Math.Clamp(_dice.SecondsAtRest * 5, 0, 1))
        : EntropyStructurePainter.Lamp(Place);

    protected override void DrawSite(Frame frame, in DrawnSite site) => _painter.DrawSite(frame, site);

    protected override void DrawBuilt(Frame frame)
    {
        _dice.Draw(frame, Place);
        if (!_dice.IsRolling) _painter.Draw(frame, Place, _found, _size, Solid);
    }

    protected override void Created()
    {
        base.Created();
        _found = _entropy.VantorPlayerNumber - 1;
        _dice = Object.Get<DiceRollSimulationController>()!;
        _dice.DiceRollStateChange += OnDiceRollStateChanged;
        _signalBus.Subscribe<ClaimVantorNumberSignal>(OnClaim, Object.Lifetime);
    }

    private void OnClaim(ClaimVantorNumberSignal signal)
    {
        _throw.End();
        // Must be replaced before Roll, which raises DiceRollStarted at once: MakeRoom then
        // publishes this lifetime and not the ended one.
        _throw = Object.Lifetime.Part();
        _isFirst = signal.VantorNumber == VantorNumberEnum.First_vantor_number;
        if (_isFirst) _holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Pointer, _throw); // The player must see the first throw.
        _dice.Roll((int)signal.VantorNumber);
    }

    private void OnDiceRollStateChanged(DiceRollStateChangeTypeEnum state)
    {
        if (state == DiceRollStateChangeTypeEnum.DiceRollStarted) MakeRoom();
        else if (state == DiceRollStateChangeTypeEnum.DiceRollPreEndingEvent) GiveBack();
        else if (state == DiceRollStateChangeTypeEnum.ReplaceDiceWithUI) Return();
    }

    /// <summary>The structure becomes the die, and its card would cover it.</summary>
    private void MakeRoom()
    {
        _entropy.Throw = _throw;
        _tweens.Value(_size, 0, SecondsToFold, size => _size = size, Object.Lifetime).On(this);
    }

    private void GiveBack()
    {
        // Ends the holds on input and pointer before the window opens.
        _throw.End();
        if (!_isFirst) return;
        _isFirst = false;
        _signalBus.Fire(new OpenVantorWindowAfterClaimedSignal { VantorNumberEnum = _entropy.VantorPlayerNumber });
    }

    private void Return()
    {
        // Without recordings, all stages arrive within Roll, so the folding tween would still run
        // and compete for _size.
        _tweens.Stop(this);
        _tweens.Value(0, 1, SecondsToReturn, size => _size = size, Object.Lifetime).Eased(Ease.BackOut).On(this);
        // The stone moves only after the structure has returned. After the third find, _found goes
        // from 2 to 3.
        _tweens.Value(_found, _entropy.VantorPlayerNumber - 1, SecondsToOrder, found => _found = found, Object.Lifetime).After(SecondsToReturn);
    }
}
