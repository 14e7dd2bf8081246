/*
 * Checks when the banner "TownGrown" appears, what it says and what holds it back. Tests fire the
 * signals of the game, such as a new civilization, and play some seconds before they read the
 * banner, because it shows up with a delay and waits for other celebrations. Open windows, another
 * scene and the approach to another planet each keep it away.
 */
namespace Quenvell.Tests;

public sealed class TownMomentTest
{
    /// <summary>
    /// Titles depend on what came before, so the order of the calls matters. The third town is of
    /// the same people as the first and gets a title for a known people, not the one for new
    /// neighbours.
    /// </summary>
    [Fact]
    public void Each_new_people_is_welcomed_and_the_first_of_all_above_others()
    {
        using var shown = new ShownInterface();
        var banner = shown.Game.Scene(SceneTypeEnum.UI).Find("TownGrown")!;
        Assert.Equal("You are not alone", Welcome("first", CivilizationTypeEnum.SulfuricThermobionts));
        Assert.Equal("New neighbours", Welcome("second", CivilizationTypeEnum.AmmoniaSwarmers));
        Assert.Equal("Word gets around", Welcome("third", CivilizationTypeEnum.SulfuricThermobionts));

        string Welcome(string planet, CivilizationTypeEnum people)
        {
            shown.Game.Fire(new CreateCivilizationSignal { UID = planet, CivilizationType = people });
            shown.Game.Play(1.5);
            Assert.True(banner.Active);
            return banner.Find<Label>("Title").Text;
        }
    }

    [Fact]
    public void The_arrival_of_the_last_people_shows_them_all()
    {
        using var shown = new ShownInterface();
        var banner = shown.Game.Scene(SceneTypeEnum.UI).Find("TownGrown")!;
        var peoples = shown.Game.Get<CivilizationMediator>().GetCivilizationSettings().Keys.ToList();
        foreach (var people in peoples)
        {
            // Checked before each arrival, so the row of peoples must stay hidden until the last
            // one has come.
            Assert.False(banner.Find("Peoples")!.Active);
            shown.Game.Fire(new CreateCivilizationSignal { UID = $"{people}", CivilizationType = people });
        }

        shown.Game.Play(7); // Ten towns also bring a new level, which is celebrated first.
        Assert.Equal("All ten are here", banner.Find<Label>("Title").Text);
        Assert.Equal(peoples.Count, banner.Find("Peoples")!.Get<ItemList>()!.Count);
        Assert.True(banner.Find("Peoples")!.Active);
    }

    [Fact]
    public void Only_a_town_that_has_become_more_than_it_was_has_a_golden_moment()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        game.Pay(ResourceTypeEnum.Iron, 2_000);
        game.Pay(ResourceTypeEnum.Hydrogen, 30_000);
        game.Play(8); // New resources are celebrated as well.
        var banner = game.Scene(SceneTypeEnum.UI).Find("TownGrown")!;
        Assert.True(IsCelebrated(1));
        Assert.Equal(
            ("Now a hamlet", "It has houses with lit windows now, and 100 carbon-13 for you"),
            (banner.Find<Label>("Title").Text, banner.Find<Label>("Next").Text));
        // Lets the first banner pass, because IsCelebrated expects none to be visible while its
        // window is open.
        game.Play(4);
        Assert.False(IsCelebrated(2));

        // Grants the wish behind an open window, where the banner must wait, and then closes the
        // window. Whether it appears half a second later is the result, so a moment that was
        // merely postponed still counts.
        bool IsCelebrated(int wish)
        {
            shown.Open(WindowTypeEnum.QuestWindow);
            game.Do(() => game.Get<TownWishes>().Grant("planet", wish));
            game.Play(2);
            Assert.False(banner.Active);
            shown.Signal(new CloseAllWindowsSignal());
            game.Play(0.5);
            return banner.Active;
        }
    }

    /// <summary>
    /// The banner must be visible before the capsule scene opens, otherwise nothing would be
    /// interrupted. It stays away for as long as the scene lasts, here 3 ticks and 3 seconds, and
    /// returns once the scene signals its end.
    /// </summary>
    [Fact]
    public void A_celebration_that_another_scene_interrupts_appears_again_afterwards()
    {
        using var game = PlayedGame.FromTitle();
        var banner = game.Scene(SceneTypeEnum.UI).Find("TownGrown")!;
        game.Pay(ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1);
        game.Play(8); // New resources are celebrated as well.
        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        game.PlayUntil(() => banner.Active);
        game.Fire(new OpenSchrodingerCapsuleSignal());
        game.Tick(3);
        Assert.False(banner.Active);
        game.Play(3);
        Assert.False(banner.Active);
        game.Fire(new SchrodingerCapsuleSceneSignal { State = false });
        game.Play(2);
        Assert.True(banner.Active);
    }

    [Fact]
    public void No_celebration_appears_over_another_planet()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        shown.Game.Fire(new GameEntityProximityDetectionSignal
        {
            UID = "another", GameEntityType = GameEntityTypeEnum.Planet, DetectionActionType = GameEntityProximityDetectionActionTypeEnum.Enter,
        });
        // As long as in the welcome test, where the banner is visible by then, so its absence
        // comes from the nearby planet and not from a wait that is too short.
        shown.Game.Play(1.5);
        Assert.False(shown.Game.Scene(SceneTypeEnum.UI).Find("TownGrown")!.Active);
    }
}
