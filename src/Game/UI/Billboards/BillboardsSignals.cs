namespace Quenvell.UI;

public sealed class BillboardDiegeticsContainerActivateSignal
{
    public bool State;
}

public sealed class TutorialBillboardDiegeticsDisableSignal;
