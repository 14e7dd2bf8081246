namespace Quenvell.UI;

/// <summary>The window of the equations. Shows those that are solved, and the next one for sale or what it waits for. Opens at the next one.</summary>
public sealed class EquationWindowController : SceneComponent
{
    [Content] private readonly ItemList _equations = null!;
    [Content] private readonly ScrollView _list = null!;

    [Service] private readonly EquationManager _manager = null!;
    [Service] private readonly ErrandTexts _texts = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private bool _revealsNext;

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
        _list.Offscreen = 0;
        _revealsNext = true;
    }

    /// <summary>Scrolls only now, when the window has its final size.</summary>
    protected override void LateUpdated()
    {
        if (!_revealsNext) return;
        _revealsNext = false;
        var next = _manager.EquationDataList.TakeWhile(static equation => equation.IsClaimed).Count();
        if (_equations.Rows.ElementAtOrDefault(next) is Widget row) _list.Reveal(row, glides: false);
    }

    private void Refresh()
    {
        var place = 0;
        _equations.Show<StepRow, EquationData>(_manager.EquationDataList, (row, equation) => Show(row, equation, ++place));
    }

    private void Show(StepRow row, EquationData equation, int place)
    {
        var known = _manager.GetDescription(equation.Id);
        var (title, note) = (known?.Formula ?? "", known?.Description ?? "");
        row.Bought = _manager.Claim;
        if (equation.IsClaimed) row.Show(place, $"<color=Gold>{title}</color>", note, GoalStateEnum.Done);
        else if (known is not { IsPlanned: true }) row.Show(place, $"Equation {place}", "This Equation is currently unavailable", GoalStateEnum.Locked);
        else if (equation.IsLocked) row.Show(place, title, "", GoalStateEnum.Locked);
        else ShowNext(row, equation, known, place);
    }

    private void ShowNext(StepRow row, EquationData equation, EquationDescriptionSO next, int place)
    {
        if (_manager.IsOpen(equation))
        {
            var state = _manager.CanClaim() ? GoalStateEnum.Ready : GoalStateEnum.Open;
            row.Show(place, next.Formula, TellGain(next), state, _manager.GetCost(equation));
            return;
        }

        row.Show(place, next.Formula, _texts.TellCondition(next), GoalStateEnum.Locked);
    }

    private static string TellGain(EquationDescriptionSO known) => $"Solve it, and {(known.Allows.Length > 0 ? $"you can {known.Allows}" : known.Law)}";
}
