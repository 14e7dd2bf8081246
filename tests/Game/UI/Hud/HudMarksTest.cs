/*
 * Builds a small set of marked buttons from a test layout and follows their marks while a mission
 * is completed and claimed and the free goods of the shop are taken. The test changes the
 * mission's data directly and then fires the signal that belongs to it, since the marks look again
 * on signals and ticks. Another test makes the buttons twice, before and after the community has
 * an address.
 */
namespace Quenvell.Tests;

public sealed class HudMarksTest : IDisposable
{
    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Marks_follow_the_missions_of_the_player()
    {
        var mission = _game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest001Mission01)!;
        var quest = _game.Get<QuestMediator>().GetQuests().Find(quest => quest.MissionDataList.Contains(mission))!;
        // The quest and its mission are set to open, unfinished and unclaimed before the marks are
        // made, so that the first check starts from a known state.
        quest.Locked = false;
        quest.Completed = false;
        mission.IsCompleted = false;
        mission.IsClaimed = false;
        var marks = Make();
        _game.Tick();
        Assert.Equal((false, false, false), (IsMarked(marks, "Quests"), IsMarked(marks, "Shop"), marks.Find("Late")!.Active));

        mission.IsCompleted = true;
        _game.Fire(new MissionCompleteSignal { MissionIdType = MissionIDTypeEnum.Quest001Mission01 });
        Look();
        Assert.Equal((true, true, true), (IsMarked(marks, "Quests"), IsMarked(marks, "Shop"), marks.Find("Late")!.Active));

        mission.IsClaimed = true;
        _game.Fire(new MissionClaimSignal { MissionIDType = MissionIDTypeEnum.Quest001Mission01 });
        Look();
        var shop = _game.Get<ShopWindowFreeStuffController>();
        // ToList fixes the choice first, because a claim changes what IsReady says about the
        // products while the loop still runs.
        foreach (var product in shop.Products.Where(shop.IsReady).ToList()) _game.Do(() => shop.Claim(product));
        // Both marks go out, but the part called Late stays once it has been shown.
        Assert.Equal((false, false, true), (IsMarked(marks, "Quests"), IsMarked(marks, "Shop"), marks.Find("Late")!.Active));

        void Look()
        {
            _game.Fire(new QuestProgressSignal());
            _game.Tick();
        }
    }

    [Fact]
    public void A_community_is_shown_once_it_has_an_address()
    {
        Assert.False(Make().Find("Community")!.Active);
        _game.Get<SocialMediaLinksSO>().DiscordLink = "https://community.example";
        // Makes the buttons anew after the address is set; the set made before it had none and
        // kept the button hidden.
        var button = (Button)Make().Find("Community")!;
        _game.Do(button.Click);
        _game.Tick(2);
        Assert.Equal((true, "https://community.example"), (button.Active, _game.Host.OpenedLink));
    }

    private static bool IsMarked(SceneObject marks, string button) => marks.Find(button)!.Find("Mark")!.Active;

    private SceneObject Make() => _game.Make<SceneObject>("Tests/UI/Hud/Marks.xml");
}
