namespace Quenvell.Game;

/// <summary>Lets lessons show the stock of the gluon field that the player visits.</summary>
internal sealed class GluonStockPlace(VisitedField visited) : ITutorialPlace
{
    public TutorialStepCustomActionTypeEnum Type => TutorialStepCustomActionTypeEnum.ShowGluonStock;

    public Vector3? FindPlace() => visited.Current?.Place;
}
