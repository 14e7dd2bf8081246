/*
 * Draws the equation structure from two animated values, the count of solved equations and the
 * balance of the scales. Created sets both without animation, so a loaded game starts at rest.
 * Afterwards, a solved equation runs Write, which animates the count and then calls Weigh, while a
 * finished quest runs Weigh alone.
 */
namespace Quenvell.Game;

/// <summary>Shows the equation structure. Its scales are out of balance while an equation waits.</summary>
public sealed class EquationStructureView : StructureView
{
    private const double SecondsToWrite = 0.4, SecondsToBalance = 1.4;

    [Service] private readonly EquationStructurePainter _painter = null!;
    [Service] private readonly EquationManager _equations = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;

    private float _claimed;
    private float _balance;
    /// <summary>
    /// The state that the scales are heading for, while _balance may still be swinging towards it.
    /// </summary>
    private bool _isBalanced;

    protected override HidingArea? Hidden => new(-6, 36, 20);

    protected override GroundLamp? Lamp => EquationStructurePainter.Lamp(Place);

    private int Claimed => _equations.EquationDataList.Count(static equation => equation.IsClaimed);

    protected override void DrawSite(Frame frame, in DrawnSite site) => _painter.DrawSite(frame, site);

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, _claimed, _balance, Solid);

    protected override void Created()
    {
        base.Created();
        _claimed = Claimed;
        _isBalanced = !_equations.IsWaiting;
        _balance = _isBalanced ? 1 : 0;
        _signalBus.Subscribe<EquationClaimSignal>(Write, Object.Lifetime);
        // A finished quest can open the next equation, which tips the scales without a purchase.
        _signalBus.Subscribe<QuestFinishSignal>(Weigh, Object.Lifetime);
    }

    private void Write()
    {
        _tweens.Value(_claimed, Claimed, SecondsToWrite, claimed => _claimed = claimed, Object.Lifetime);
        Weigh();
    }

    /// <summary>The scales swing until they rest.</summary>
    private void Weigh()
    {
        var isBalanced = !_equations.IsWaiting;
        // Solving one equation while the next is already open changes nothing, so the scales must
        // not start to swing again.
        if (isBalanced == _isBalanced) return;
        _isBalanced = isBalanced;
        _tweens.Value(_balance, isBalanced ? 1 : 0, SecondsToBalance, balance => _balance = balance, Object.Lifetime).Eased(Ease.ElasticOut);
    }
}
