/*
 * Checks that each uncovered price in the windows of a ThirdWeekGame opens the resource details
 * with the right missing amount. For each window the wallet is set to 1 of every resource, and the
 * prices are then pressed in turn. Paying the missing amount must cover a price before the next
 * one is looked at.
 */
using Quenvell.Screens;

namespace Quenvell.Tests;

public sealed class EveryPriceTest
{
    /// <summary>Presses every price in every window with almost nothing in the wallet, and then pays exactly the amount that is shown as missing.</summary>
    [Fact]
    public void Every_price_in_a_window_leads_to_details_with_the_missing_amount()
    {
        using var game = ThirdWeekGame.Grow();
        var details = game.FindWindow(WindowTypeEnum.ResourceDetailsWindow);
        var pressed = 0;
        // The details window is left out because it is the one that the presses open.
        foreach (var window in game.Get<WindowsModel>().Windows.Where(window => window != details).ToArray())
        {
            foreach (var resource in Enum.GetValues<ResourceTypeEnum>())
                game.Fire(new ResourceSignal { ResourceOperationType = ResourceOperationTypeEnum.Set, ResourceType = resource, Value = 1 });
            game.Do(() => game.Get<WindowOpenings>().Open(window.WindowType));
            game.Tick(20);
            foreach (var price in window.Object.GetAllInChildren<Requirement>().ToArray())
            {
                // Payments for earlier prices stay in the wallet and may cover a later one, so
                // this is asked just before the press.
                if (!price.IsEnabled || price.IsCovered) continue;
                // MissingResource is negative while something is lacking, so its sign is turned to
                // get the amount to pay.
                var (resource, missing) = (price.Object.Get<IconTextBox>()!.ResourceType, -price.Object.Get<IconTextBox>()!.MissingResource);
                game.Do(((Button)price.Object).Click);
                game.Tick(3);
                var told = details.Object.Find("Requirement")!;
                Assert.Equal((true, $"{NumberUtils.ToShortScale(missing)} missing"), (details.IsOpen, told.Find<Label>("Note").Text));
                game.Fire(new BonusResourceSignal { ResourceType = resource, Value = missing });
                Assert.True(price.IsCovered);
                pressed++;
            }
        }

        // Without this the test would also pass if no price had been found.
        Assert.True(pressed > 30, $"only {pressed} prices");
    }
}
