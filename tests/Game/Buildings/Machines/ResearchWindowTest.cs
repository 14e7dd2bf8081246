namespace Quenvell.Tests;

public sealed class ResearchWindowTest
{
    [Fact]
    public void Each_tab_begins_with_its_first_recipe()
    {
        using var shown = new ShownInterface();
        shown.Game.Build(StructureTypeEnum.ResearchStationStructure);
        shown.Open(WindowTypeEnum.ResearchStationWindow);
        var list = shown.Find<ScrollView>(WindowTypeEnum.ResearchStationWindow, "List");
        list.Offscreen = 300;
        Assert.NotEqual(0, list.Offscreen);
        shown.Game.Do(() => shown.Find<SceneObject>(WindowTypeEnum.ResearchStationWindow, "Tabs").Get<TabBar>()!.Select(0));
        Assert.Equal(0, list.Offscreen);
    }

    [Fact]
    public void The_running_research_comes_first_and_an_owned_blueprint_last()
    {
        using var shown = new ShownInterface();
        shown.Game.Build(StructureTypeEnum.ResearchStationStructure);
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon12));
        var station = shown.Game.Get<ResearchStationManager>();
        var oxygen = station.Choice.First(static blueprint => blueprint.Type == BlueprintTypeEnum.Oxygen16);
        shown.Game.Pay(station.CostOf(oxygen, 1));
        shown.Open(WindowTypeEnum.ResearchStationWindow);
        shown.Game.Do(() => Assert.True(station.TryStart(oxygen)));
        shown.Game.Tick(2);
        var rows = shown.Game.FindWindow(WindowTypeEnum.ResearchStationWindow).Object.GetAllInChildren<ResearchRow>().Select(static row => row.Object).ToList();
        Assert.Equal((oxygen.DisplayName, "Carbon-12"), (rows[0].Find<Label>("Title").Text, rows[^1].Find<Label>("Title").Text));
        Assert.All(rows, static row => Assert.False(row.Find<Button>("Button") is { ActiveInTree: true, Interactable: true }));
    }
}
