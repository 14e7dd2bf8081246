namespace Quenvell.UI;

/// <summary>The window of the equations. Shows those that are solved, and the next one for sale or what it waits for.</summary>
public sealed class EquationWindowController : SceneComponent
{
    [Content] private readonly ItemList _equations = null!;
    [Content] private readonly ScrollView _list = null!;

    private EquationManager _manager = null!;
    private ErrandTexts _texts = null!;
    private SignalBus _signalBus = null!;

    public void Init(EquationManager manager, ErrandTexts texts, SignalBus signalBus) => (_manager, _texts, _signalBus) = (manager, texts, signalBus);

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
        _list.Offscreen = 0;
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
        else if (_manager.IsOpen(equation)) row.Show(place, title, TellGain(known), _manager.CanClaim() ? GoalStateEnum.Ready : GoalStateEnum.Open, _manager.GetCost(equation));
        else ShowLocked(row, known, place);
    }

    private void ShowLocked(StepRow row, EquationDescriptionSO next, int place)
    {
        row.Show(place, next.Formula, _texts.TellAwaited(next), GoalStateEnum.Locked);
        row.Reason = _texts.TellCondition(next);
    }

    private static string TellGain(EquationDescriptionSO known) => $"Solve it, and {(known.Allows.Length > 0 ? $"you can {known.Allows}" : known.Law)}";
}
