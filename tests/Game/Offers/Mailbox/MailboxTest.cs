/*
 * Checks the letters in the mailbox: their gifts, their links, their deletion and what is saved
 * about them. Publish writes letters into the remote configuration, waits until the game has read
 * it and has the mailbox take them over. Gifts are claimed with the button in the window or with a
 * MailRewardsClaimedSignal that carries the id of the letter. Because the signal can be fired at
 * any time, the tests use it to ask for the same gift again.
 */
namespace Quenvell.Tests;

public sealed class MailboxTest
{
    private const WindowTypeEnum Window = WindowTypeEnum.MailboxWindow;

    [Fact]
    public void The_gift_of_a_letter_is_taken_once()
    {
        using var shown = new ShownInterface();
        shown.Game.Play(0.5);
        var mark = shown.Game.Scene(SceneTypeEnum.UI).Find("MailboxButton")!.Find("Mark")!;
        Assert.True(mark.Active);
        shown.Open(Window);
        // Opening the window is enough to clear the mark; no letter has to be claimed for it.
        Assert.False(mark.Active);
        var claim = shown.Find<Button>(Window, "ActionButton");
        shown.Press(claim);
        Assert.Equal((100, 3, false), (shown.Game.Owned(ResourceTypeEnum.Nucleon), shown.Game.Owned(ResourceTypeEnum.Tachyon), claim.Active));
        // The button is gone by now, so the signal asks a second time. It does so again after the
        // restart, when only the save can tell that the gift was taken.
        shown.Game.Fire(new MailRewardsClaimedSignal { MailId = "1" });
        shown.Restart();
        shown.Game.Play(0.5);
        shown.Game.Fire(new MailRewardsClaimedSignal { MailId = "1" });
        Assert.Equal(100, shown.Game.Owned(ResourceTypeEnum.Nucleon));

        shown.Open(Window);
        // A claimed letter still shows what it contained.
        Assert.NotEmpty(shown.Find<SceneObject>(Window, "Rewards").Children);
        shown.Press(shown.Find<Button>(Window, "DeleteMailButton"));
        shown.Signal(WindowSignal.Close(Window));
        shown.Open(Window);
        // The deleted letter must not return when the window is opened again, and a label takes
        // its place.
        Assert.True(shown.Find<Label>(Window, "Nothing").Active);
    }

    [Fact]
    public void A_letter_pays_once_and_again_when_it_is_published_anew()
    {
        using var shown = new ShownInterface();
        const string iron = """[{ "Id": "7", "Title": "Iron", "CallToActionType": "ClaimResource", "ResourceRewards": { "Iron": 5 } }]""";
        // The unreadable text in the middle must not count as a withdrawal. Otherwise letter 7
        // would be new in the third round and pay 5 more.
        foreach (var letters in (string[])[iron, "\"no letters at all\"", iron])
        {
            Publish(shown, letters);
            shown.Game.Fire(new MailRewardsClaimedSignal { MailId = "7" });
            Assert.Equal(5, shown.Game.Owned(ResourceTypeEnum.Iron));
        }

        // An empty list is valid and does withdraw the letters. The game forgets letter 7 with it,
        // so its next publication pays again, 5 + 5 = 10.
        Publish(shown, "[]");
        Assert.Empty(shown.Game.Get<MailboxManager>().Letters);
        Publish(
            shown,
            """
            [
              { "Id": "7", "CallToActionType": 2, "ResourceRewards": { "Iron": 5 } },
              { "Id": "8", "CallToActionType": 4, "EquipmentRewards": { "Jetpack": 60 } }
            ]
            """);
        shown.Game.Fire(new MailRewardsClaimedSignal { MailId = "7" });
        shown.Game.Fire(new MailRewardsClaimedSignal { MailId = "8" });
        Assert.Equal(10, shown.Game.Owned(ResourceTypeEnum.Iron));
        Assert.True(shown.Game.Get<PlayerEquipmentManager>().Wears(EquipmentTypeEnum.Jetpack));
    }

    [Fact]
    public void An_open_letter_stays_open_when_letters_are_deleted_and_its_gift_can_be_claimed()
    {
        using var shown = new ShownInterface();
        Publish(
            shown,
            """
            [
              { "Id": "7", "Title": "Old", "CallToActionType": 2, "ResourceRewards": { "Iron": 5 } },
              { "Id": "8", "Title": "New", "CallToActionType": 2, "ResourceRewards": { "Iron": 5 } }
            ]
            """);
        shown.Open(Window);
        var entries = shown.Find<SceneObject>(Window, "Entries").Get<ItemList>()!;
        shown.Press((Button)entries.Rows.Last());
        // The first round deletes the old letter and leaves one row, the second deletes the open
        // letter itself and leaves none. The open letter must stay on the right in both.
        for (var left = 1; left >= 0; left--)
        {
            shown.Press(entries.Rows.First().Find<Button>("DeleteMailButton"));
            Assert.Equal((left, "New"), (entries.Rows.Count(), shown.Find<SceneObject>(Window, "Mail").Find<Label>("Title").Text));
        }

        shown.Press(shown.Find<Button>(Window, "ActionButton"));
        // Only the open letter pays its 5 iron; the deleted old one adds nothing.
        Assert.Equal(5, shown.Game.Owned(ResourceTypeEnum.Iron));
    }

    [Fact]
    public void A_letter_has_room_for_a_long_title_and_many_gifts()
    {
        using var shown = new ShownInterface();
        Publish(
            shown,
            """
            [{
              "Id": "7", "Title": "A letter whose title has got much longer than anybody could have expected", "CallToActionType": 2,
              "ResourceRewards": { "Iron": 5, "Quark": 100, "Nucleon": 100, "Tachyon": 3, "Skipits": 2, "Hydrogen": 100000, "Helium": 7 }
            }]
            """);
        // The second size is half of the first in both directions, so the same layout has to hold
        // with a quarter of the pixels.
        foreach (var size in (Vector2[])[new(1600, 900), new(800, 450)])
        {
            shown.Game.Host.Stage.Screen = size;
            shown.Open(Window);
            Assert.Empty(CanvasCheck.Find((Widget)shown.Game.FindWindow(Window).Object));
        }
    }

    [Theory]
    [InlineData("https://ostravane.example/news", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    public void A_letter_is_plain_text_and_leads_to_web_pages_only(string address, bool isOpened)
    {
        using var shown = new ShownInterface();
        Publish(shown, $$"""[{ "Id": "9", "Title": "<b>News</b>", "Message": "<link=\"x\">Here</link>", "CallToActionType": 1, "URL": "{{address}}" }]""");
        shown.Open(Window);
        // Title and message contain tags. With Markup off they are shown as typed, and the letter
        // can't hide its address behind a linked word.
        Assert.All((string[])["Title", "Lead", "Text"], name => Assert.False(shown.Find<SceneObject>(Window, "Mail").Find<Label>(name).Markup));
        Assert.False(shown.Find<SceneObject>(Window, "Entries").Find<Label>("Title").Markup);
        Assert.Equal(address, shown.Find<Label>(Window, "Address").Text);
        shown.Press(shown.Find<Button>(Window, "ActionButton"));
        // The button passes on only the web address. For the other two nothing is opened, and
        // OpenedLink stays null.
        Assert.Equal(isOpened ? address : null, shown.Game.Host.OpenedLink);
    }

    [Fact]
    public void An_open_gift_in_a_letter_that_no_longer_exists_is_paid_once()
    {
        using var game = new PlayedGame();
        var save = Path.Combine(game.Host.Folders.Saves, game.Get<SaveManager>().GetFileName(SaveFileEnum.Mailbox));
        // The save is replaced while the game is closed, so the next start reads three letters
        // that aren't published. Only the Postcard is open; the other two are claimed or deleted
        // and must pay nothing.
        game.Restart(meanwhile: () => File.WriteAllText(
            save,
            """
            { "MailboxManager_mails": [{ "Id": "Postcard" }, { "Id": "Secret", "IsRewardClaimed": true }, { "Id": "Promise", "IsDeleted": true }] }
            """));
        // The first round sees the gift of 2 tachyons arrive, the second sees that another start
        // doesn't pay it again.
        for (var start = 0; start < 2; start++)
        {
            game.Play(1);
            Assert.Equal(2, game.Owned(ResourceTypeEnum.Tachyon));
            game.Restart();
        }
    }

    /// <summary>Publishes letters and waits until the game has read them. The time that the disk needs doesn't depend on the ticks.</summary>
    private static void Publish(ShownInterface shown, string letters)
    {
        // This key serves as a stamp here: its value is the length of the letters, and once the
        // game returns it, the new file has been read. Two publications in a row must therefore
        // differ in length, or the wait would end with the old values.
        const string mark = FirebaseRemoteConfigKeys.MinWaitTimeForOfflineReward;
        var file = Path.Combine(shown.Game.Host.Folders.Settings, "remote-configuration.json");
        var values = shown.Game.Get<FirebaseManager>();
        File.WriteAllText(file, $$"""{ "mails": { "Mails": {{letters}} }, "{{mark}}": {{letters.Length}} }""");
        // The time of the file also follows from the length, so it changes with each publication
        // of another length, even if two writes come right after each other.
        File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch.AddSeconds(letters.Length));
        Eventually.True(() =>
        {
            shown.Game.Tick();
            return values.GetIntValue(mark) == letters.Length;
        });
        // Called only after the new values have arrived; earlier it would read the previous
        // letters.
        shown.Game.Do(shown.Game.Get<MailboxManager>().ReadMails);
    }
}
