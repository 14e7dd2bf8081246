/*
 * Redeems promo codes through the real window, with documents on disk as the source of rewards.
 * Publish writes a JSON document into the settings folder of the running game, the test types the
 * code and clicks, and Answer ticks the game until the window has replied. Publishing comes before
 * the click, because the click starts the lookup.
 */
using System.Collections.Immutable;

namespace Quenvell.Tests;

public sealed class PromoCodesTest
{
    private const WindowTypeEnum Window = WindowTypeEnum.PromoCodeWindow;

    [Fact]
    public void A_code_pays_once_however_it_is_typed_even_if_the_game_crashes_right_then()
    {
        var disk = new RecordedDisk(ImmutableDictionary<string, byte[]>.Empty);
        using var shown = new ShownInterface(new TestBindings(bind => bind.Given<ISaveFiles>(disk)));
        Publish(
            shown, "MUON-7",
            """
            {
              "PromoCodeRewards": {
                "Resources": { "Quark": 500, "Unobtainium": 3, "Iron": -5 }, "Currencies": { "Tachyon": 2 }, "Items": { "Jetpack": 3600 }
              }
            }
            """);
        shown.Open(Window);
        // Typed in lower case with blanks around it, while the file is named MUON-7.json, so the
        // code must be normalised before the lookup.
        shown.Find<TextField>(Window, "CodeInputField").Text = " muon-7 ";
        var redeem = shown.Find<Button>(Window, "RedeemCodeButton");
        shown.Game.Do(redeem.Click);
        // The second click comes before anyone has waited for an answer. The 500 quarks below, not
        // 1000, show that a double click pays once.
        shown.Game.Do(redeem.Click);
        Assert.Equal("Promo code realised.", Answer(shown));
        // The newest state of the disk at the moment of the answer. The reward must already be in
        // it, because the restart below falls back to it.
        var left = disk.States[^1];
        Assert.Equal(
            (500, 0, 2), (shown.Game.Owned(ResourceTypeEnum.Quark), shown.Game.Owned(ResourceTypeEnum.Iron), shown.Game.Owned(ResourceTypeEnum.Tachyon)));
        // The odd entries cost two log errors in total but don't stop the valid ones, and Iron
        // stays at 0.
        Assert.Equal(2, shown.Game.Log.TakeErrors().Count);

        shown.Game.Do(redeem.Click);
        Assert.StartsWith("There is no such code.", Answer(shown));
        Assert.Equal(500, shown.Game.Owned(ResourceTypeEnum.Quark));

        shown.Game.Restart(meanwhile: () => disk.GoBackTo(left));
        Assert.Equal((500, 2), (shown.Game.Owned(ResourceTypeEnum.Quark), shown.Game.Owned(ResourceTypeEnum.Tachyon)));
    }

    [Theory]
    [InlineData("../MUON", "There is no such code.")]
    [InlineData("A/B", "There is no such code.")]
    [InlineData("BROKEN", "Nobody can check the code now.")]
    public void Invalid_codes_pay_nothing(string text, string answer)
    {
        using var shown = new ShownInterface();
        Publish(shown, "BROKEN", "{ \"PromoCodeRewards\": 5 }");
        shown.Open(Window);
        shown.Find<TextField>(Window, "CodeInputField").Text = text;
        shown.Game.Do(shown.Find<Button>(Window, "RedeemCodeButton").Click);
        Assert.StartsWith(answer, Answer(shown));
        // Only BROKEN has a file, whose rewards are a number instead of an object, and that is
        // logged. The other two codes are refused without an error.
        Assert.Equal(text == "BROKEN" ? 1 : 0, shown.Game.Log.TakeErrors().Count);
    }

    private static void Publish(ShownInterface shown, string code, string document)
    {
        var folder = Directory.CreateDirectory(Path.Combine(shown.Game.Host.Folders.Settings, "documents", "promo_codes"));
        File.WriteAllText(Path.Combine(folder.FullName, code + ".json"), document);
    }

    /// <summary>Plays until there is an answer. The time that the disk needs doesn't depend on the ticks.</summary>
    private static string Answer(ShownInterface shown)
    {
        var answer = shown.Find<Label>(Window, "InfoForUserField");
        var redeem = shown.Find<Button>(Window, "RedeemCodeButton");
        // The button can be clicked again only once the answer is there, so the label is read
        // after that.
        Eventually.True(() =>
        {
            shown.Game.Tick();
            return redeem.Interactable;
        });
        return answer.Text;
    }
}
