/*
 * Unlocks the features of the menu one after another and checks that no button that can already be
 * used moves when the next one comes. It covers the buttons within reach and those in the drawer,
 * and remembers the first place of each in a dictionary that lives through the whole loop.
 */
using static Quenvell.Data.UITypeEnum;

namespace Quenvell.Tests;

public sealed class MenuPlacesTest
{
    /// <summary>In the order in which lessons unlock them.</summary>
    private static readonly UITypeEnum[] Features =
    [
        ChatAIButton, UpgradesButton, ResourcesButton, StructuresButton, SummaryWindowButton, DailyTasksButton, ShopButton, ExpeditionsWindowButton,
        CompendiumButton, DailyRewardsButton,
    ];

    [Fact]
    public void Buttons_in_the_menu_keep_their_places_when_something_new_comes()
    {
        using var shown = new ShownInterface(BegunStory.NewGame([]));
        var hud = shown.Game.Scene(SceneTypeEnum.UI).Find<Canvas>("Hud");
        var known = new Dictionary<SceneObject, Vector2>();
        foreach (var feature in Features)
        {
            shown.Signal(new UnlockFeatureSignal { FeatureType = feature, IsUnlocked = true });
            shown.Game.Play(3);
            foreach (var button in hud.Find("InReach")!.Children.Concat(hud.Find("Drawer")!.Children).Cast<Widget>())
            {
                // TryAdd stores the offset at the first sight of a button and returns false later,
                // which leads to the comparison. Hidden or disabled buttons are passed over, so
                // they may still move. The feature and the name are in the tuples so that a
                // failure tells which unlock moved which button.
                if (button.Active && button.IsInteractable && !known.TryAdd(button, button.Offset))
                    Assert.Equal((feature, button.Name, known[button]), (feature, button.Name, button.Offset));
            }
        }
    }
}
