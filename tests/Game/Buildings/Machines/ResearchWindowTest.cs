namespace Quenvell.Tests;

public sealed class ResearchWindowTest
{
    [Fact]
    public void What_the_player_can_have_researched_now_comes_first()
    {
        using var shown = new ShownInterface();
        shown.Game.Build(StructureTypeEnum.ResearchStationStructure);
        Assert.Equal("Carbon-12", First());
        foreach (var resource in (ResourceTypeEnum[])[ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Nucleon]) shown.Game.Pay(resource, 100);
        Assert.Equal("Hydrogen-2", First());

        string First()
        {
            shown.Signal(new CloseAllWindowsSignal());
            shown.Open(WindowTypeEnum.ResearchStationWindow);
            return shown.Game.Get<WindowsModel>().GetWindow(WindowTypeEnum.ResearchStationWindow)!.Object.GetAllInChildren<ResearchRow>().First().Object.Find<Label>("Title").Text;
        }
    }
}
