namespace Quenvell.UI;

/// <summary>Shows or hides the layer of all billboards.</summary>
public sealed class BillboardDiegeticsContainerActivateSignal
{
    public bool State;
}

/// <summary>Hides every billboard that is open.</summary>
public sealed class TutorialBillboardDiegeticsDisableSignal;
