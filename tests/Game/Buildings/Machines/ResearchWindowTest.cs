namespace Quenvell.Tests;

public sealed class ResearchWindowTest
{
    [Fact]
    public void Recipes_that_the_player_can_pay_for_come_first()
    {
        using var shown = new ShownInterface();
        shown.Game.Build(StructureTypeEnum.ResearchStationStructure);
        Assert.Equal("Carbon-12", First());
        shown.Game.PayEach(100, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Nucleon);
        Assert.Equal("Hydrogen-2", First());

        string First()
        {
            shown.Signal(new CloseAllWindowsSignal());
            shown.Open(WindowTypeEnum.ResearchStationWindow);
            var window = shown.Game.FindWindow(WindowTypeEnum.ResearchStationWindow).Object;
            shown.Game.Do(() => window.Find<TabBar>("Tabs").Select(0));
            return window.GetAllInChildren<ResearchRow>().First().Object.Find<Label>("Title").Text;
        }
    }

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
    public void The_recipe_that_a_people_needs_comes_first_and_is_marked()
    {
        using var shown = new ShownInterface(BegunStory.NewGame(BegunStory.AllQuests));
        shown.Game.Build(StructureTypeEnum.ResearchStationStructure);
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        shown.Game.Do(() =>
            shown.Game.Get<CivilizationMediator>().GetDataFromSave().Add(new CivilizationData
            {
                UID = "home",
                CivilizationType = CivilizationTypeEnum.SulfuricThermobionts,
            }));
        shown.Open(WindowTypeEnum.ResearchStationWindow);
        var first = shown.Game.FindWindow(WindowTypeEnum.ResearchStationWindow).Object.GetAllInChildren<ResearchRow>().First().Object;
        Assert.Equal(("Ammonia", true), (first.Find<Label>("Title").Text, first.Find("NextStep")!.Active));
    }

    [Fact]
    public void Every_recipe_has_a_line_of_its_own_and_only_the_first_explains_research()
    {
        using var shown = new ShownInterface();
        shown.Game.Build(StructureTypeEnum.ResearchStationStructure);
        shown.Open(WindowTypeEnum.ResearchStationWindow);
        var rows = shown.Game.FindWindow(WindowTypeEnum.ResearchStationWindow).Object.GetAllInChildren<ResearchRow>().Select(static row => row.Object).ToList();
        Assert.Equal([rows[0]], rows.Where(static row => row.Find("Description")!.Active));
        Assert.Equal(rows.Count, rows.Select(static row => row.Find<Label>("Line").Text).Where(static line => line.Length > 0).Distinct().Count());
    }
}
