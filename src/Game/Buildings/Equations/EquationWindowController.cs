/*
 * Lists the equations in their saved order as solved, locked or for sale, and fills the rows again
 * when resources change. A purchase goes through EquationManager.Claim, which takes the next
 * equation itself and not one chosen by the row.
 */
namespace Quenvell.UI;

/// <summary>The window of the equations. Shows those that are solved, and of the others the price or what they wait for.</summary>
public sealed class EquationWindowController : SceneComponent
{
    [Content] private readonly ItemList _equations = null!;
    [Content] private readonly ScrollView _list = null!;

    [Service] private readonly EquationManager _manager = null!;
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
        // Done only on opening, so that a change of resources doesn't move the list while the
        // player scrolls.
        _list.Offscreen = 0;
    }

    private void Refresh()
    {
        // Starts again at 0 for each refresh, since the callback numbers the rows by counting up
        // from 1.
        var place = 0;
        _equations.Show<StepRow, EquationData>(_manager.EquationDataList, (row, equation) => Show(row, equation, ++place));
    }

    private void Show(StepRow row, EquationData equation, int place)
    {
        var known = _manager.GetDescription(equation.Id);
        var (title, note) = (known?.Formula ?? "", known?.Description ?? "");
        row.Bought = _manager.Claim;
        // Solved comes first, so a solved equation stays visible as such even without a
        // description. An unsolved one without a description counts as locked, with the general
        // note.
        if (equation.IsClaimed) row.ShowBought(place, $"<color=Gold>{title}</color>", note);
        else if (known is null || !_manager.IsOpen(equation))
            row.ShowLocked(place, title, (known is null ? null : _quests.TellCondition(known)) ?? "This Equation is currently unavailable");
        else row.ShowPrice(place, title, note, _manager.GetCost(equation), isNext: !equation.IsLocked);
    }
}
