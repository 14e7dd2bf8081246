/*
 * Covers the free products of the shop: which are listed at a point of the story, how often one
 * can be claimed, and when the mark on the shop button is lit. Tests change the story by setting a
 * mission complete and then signalling it, and claim either with the button or directly at the
 * controller. Products reads what the window really shows.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class FreeShopProductsTest
{
    [Fact]
    public void New_products_appear_as_the_story_goes_on()
    {
        using var shown = new ShownInterface(BegunStory.From(new NewGameSO { FinishedTutorials = [TutorialTypeEnum.WelcomeTutorial] }));
        shown.Open(WindowTypeEnum.ShopWindow);
        Assert.Equal([Quark, Skipits, Tachyon], Products(shown));

        foreach (var mission in (MissionIDTypeEnum[])[MissionIDTypeEnum.Quest002Mission05, MissionIDTypeEnum.Quest005Mission01])
        {
            // State first, then signal, so that whoever reacts to the signal finds the mission
            // complete.
            shown.Game.Get<QuestMediator>().GetMissionByType(mission)!.IsCompleted = true;
            shown.Signal(new MissionCompleteSignal { MissionIdType = mission });
        }

        // The list is read only after both missions, the hydrogen and the signal, so the test
        // doesn't tell which step brings which product. Tachyon was listed before and must not
        // appear twice.
        shown.Game.Pay(Hydrogen, 1);
        shown.Signal(new ShowResourceInShopWindowSignal { ResourceType = Tachyon });
        Assert.Equal([Quark, Nucleon, Electron, Hydrogen, Skipits, Tachyon], Products(shown));
    }

    [Fact]
    public void A_free_product_pays_once_and_is_there_again_after_its_time()
    {
        using var shown = new ShownInterface();
        shown.Open(WindowTypeEnum.ShopWindow);
        shown.Press(ClaimButton(shown));
        Assert.Equal((100, false), (shown.Game.Owned(Quark), ClaimButton(shown).ActiveInTree));
        // The button is hidden by now, so the second claim goes straight to the controller, which
        // must refuse it as well.
        shown.Game.Do(() => shown.Game.Get<ShopWindowFreeStuffController>().Claim(Quark));
        Assert.Equal(100, shown.Game.Owned(Quark));

        shown.Restart();
        shown.Open(WindowTypeEnum.ShopWindow);
        Assert.False(ClaimButton(shown).ActiveInTree);
        // The wait began before the restart and must have been saved. The window stays open
        // meanwhile, so the button has to come back by itself.
        shown.Game.LetPass(TimeSpan.FromHours(4.1));
        Assert.True(ClaimButton(shown).ActiveInTree);
        shown.Press(ClaimButton(shown));
        Assert.Equal(200, shown.Game.Owned(Quark));
    }

    [Fact]
    public void The_mark_is_lit_while_something_can_be_taken()
    {
        using var shown = new ShownInterface(BegunStory.From(new NewGameSO { FinishedTutorials = [TutorialTypeEnum.WelcomeTutorial] }));
        shown.Game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest001Mission01)!.IsCompleted = true;
        shown.Signal(new MissionCompleteSignal { MissionIdType = MissionIDTypeEnum.Quest001Mission01 });
        var mark = shown.Game.Scene(SceneTypeEnum.UI).Find("ShopButton")!.Find("Mark")!;
        Assert.True(mark.Active);
        // The mark goes out only when nothing is left, so all three products of this stage are
        // claimed.
        foreach (var product in (ResourceTypeEnum[])[Quark, Skipits, Tachyon])
            shown.Game.Do(() => shown.Game.Get<ShopWindowFreeStuffController>().Claim(product));
        Assert.False(mark.Active);
        // Longer than the 4.1 hours after which quarks can be claimed again, and one product is
        // enough to light the mark.
        shown.Game.LetPass(TimeSpan.FromHours(5));
        Assert.True(mark.Active);
    }

    private static Button ClaimButton(ShownInterface shown) => shown.Find<Button>(WindowTypeEnum.ShopWindow, "ClaimButton");

    /// <summary>
    /// A cell can be in the window but hidden, itself or through a parent, so only those active in
    /// the tree count. The order of the cells is kept, and the tests compare it too.
    /// </summary>
    private static IEnumerable<ResourceTypeEnum> Products(ShownInterface shown) =>
        shown.Game.FindWindow(WindowTypeEnum.ShopWindow).Object.GetAllInChildren<ClaimCell>()
            .Where(static cell => cell.Object.ActiveInTree).Select(static cell => cell.Object.Get<IconTextBox>()!.ResourceType);
}
