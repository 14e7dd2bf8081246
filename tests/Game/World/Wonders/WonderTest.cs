/*
 * Tests sights from the single Wonder up to the whole game. The first test feeds distances
 * straight to Notice, and others check the texts and the stored visits. The rest load the caption
 * and the wonders, fly the player to a sight, let the game play on, and then read the caption, the
 * banner or the visits.
 */
namespace Quenvell.Tests;

public sealed class WonderTest
{
    [Fact]
    public void A_wonder_greets_each_visitor_once_even_along_its_edge()
    {
        var wonder = new Wonder(new DrawnWonder(WonderKindEnum.Knot, new Vector3(100, -40, 50), Size: 40, Vector3.One, Vector3.One, Shown: 1));
        // Coming to 30 greets. At 38 the player still counts as present, so the return to 30 is
        // silent; 60 counts as gone, so the next 30 greets again.
        foreach (var (away, isGreeted) in ((int, bool)[])[(80, false), (30, true), (38, false), (30, false), (60, false), (30, true)])
            Assert.Equal(isGreeted, Notice(away));

        bool Notice(int away) => wonder.Notice(wonder.Above + new Vector3(away, 0, 0), GameTime.TickSeconds);
    }

    [Fact]
    public void The_player_learns_something_about_each_sight()
    {
        using var game = new PlayedGame();
        var wonders = game.Get<WondersSO>();
        // Walking through the whole enum makes a new kind without texts fail here.
        foreach (var kind in Enum.GetValues<WonderKindEnum>())
            Assert.True(wonders.Names.ContainsKey(kind) && wonders.Facts.ContainsKey(kind), $"{kind} needs a name and a fact");
    }

    [Fact]
    public void Each_wonder_of_the_plasma_tells_its_own_name()
    {
        using var player = new PlayerInWorld();
        var name = player.Game.Make<SceneObject>("Wonders/WonderCaption.xml").Find<Label>("Name");
        player.Game.Make<SceneObject>("Wonders/Wonders.xml");
        var shafts = player.Game.Get<WondersSO>().Layers[LayerTypeEnum.QGP].Where(static wonder => wonder.Kind == WonderKindEnum.Shaft);
        // Zip pairs shafts and names by position, so the order of the shafts in the layer matters.
        foreach (var (shaft, told) in shafts.Zip(["A whirl without a bottom", "A whirl with an echo"]))
        {
            player.FlyTo(Wonder.AboveOf(shaft.Place));
            player.Game.Play(1); // The player doesn't wait until the caption about the first one has gone.
            Assert.Equal(told, name.Text);
        }
    }

    [Fact]
    public void A_sight_that_nobody_could_look_at_is_told_as_soon_as_the_player_is_free()
    {
        using var player = new PlayerInWorld();
        var name = player.Game.Make<SceneObject>("Wonders/WonderCaption.xml").Find<Label>("Name");
        player.Game.Make<SceneObject>("Wonders/Wonders.xml");
        var celebration = new Lifetime();
        // The limelight stays taken until this lifetime ends, which keeps the caption empty
        // although the player has already arrived.
        player.Game.Do(() => player.Game.Get<Limelight>().Take(celebration));
        player.FlyTo(player.Game.Get<BonusEquipmentItemSpawnerSO>().SpawnPoints[0]);
        player.Game.Play(2);
        Assert.Equal("", name.Text);
        player.Game.Do(celebration.End);
        // The player hasn't moved since, so the sight must be told without a new approach.
        player.Game.Play(2);
        Assert.Equal("A knot of strings", name.Text);
    }

    [Fact]
    public void A_sight_introduces_itself_again_only_to_a_player_who_stops_there_and_pays_nothing()
    {
        using var player = new PlayerInWorld();
        var game = player.Game;
        var sight = game.Get<WondersSO>().Layers[LayerTypeEnum.QGP][0];
        // The visit is stored before the flight, which makes this a sight the player already
        // knows.
        game.Get<WonderVisits>().Add(new Wonder(new DrawnWonder(sight.Kind, sight.Place, sight.Size, Vector3.One, Vector3.One, Shown: 1)));
        var caption = game.Make<SceneObject>("Wonders/WonderCaption.xml");
        game.Make<SceneObject>("Wonders/Wonders.xml");
        // Read before the flight: the same value afterwards shows that a repeated visit gives no
        // experience.
        var experience = game.Get<ExperienceManager>().MissingExperience;
        player.FlyTo(Wonder.AboveOf(sight.Place));
        game.Play(2);
        Assert.Equal(("A knot of strings", false), (caption.Find<Label>("Name").Text, caption.Find("Gain")!.Active));
        Assert.StartsWith("Your first sight", caption.Find<Label>("Count").Text);
        Assert.Equal(experience, game.Get<ExperienceManager>().MissingExperience);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.8f)]
    [InlineData(-0.8f)]
    public void A_new_sight_in_space_is_celebrated_while_the_camera_shows_all_of_it(float beside)
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        var banner = game.Scene(SceneTypeEnum.UI).Find<Canvas>("Hud").Find<Widget>("SightFound");
        var caption = game.Make<SceneObject>("Wonders/WonderCaption.xml").Find<Label>("Name");
        game.Make<SceneObject>("Wonders/Wonders.xml");
        var sight = game.Get<WondersSO>().Layers[LayerTypeEnum.Space][0];
        // The player stops right over the sight, or 0.8 of its size before or behind it.
        player.FlyTo(Wonder.AboveOf(sight.Place) + CameraGround.Ahead * beside * sight.Size);
        game.Play(5);
        // A new sight is told by the banner alone, so the caption must stay empty.
        Assert.Equal((true, "The eye", ""), (banner.Active, banner.Find<Label>("Title").Text, caption.Text));
        // The camera has to draw back beyond 3000.
        Assert.True(game.Get<CameraManager>().PresentDistance > 1.5f * 2000);
        // The banner's panel must not cover the sight it celebrates.
        Assert.False(banner.Children.OfType<Panel>().Single().ScreenBox.Contains(game.Get<Stage>().Main!.View.ToScreen(sight.Place)));
        game.Play(1);
        // Still shown without any input, so it is the zooming below that ends the banner.
        Assert.True(banner.Active);
        for (var i = 0; i < 30; i++) game.Do(() => game.Get<CameraModel>().InvokeScrollZoomPerformed(-1)); // The player wants to see the map.
        game.Play(0.5);
        Assert.False(banner.Active);
    }

    [Fact]
    public void A_sight_counts_only_when_the_player_can_read_about_it()
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Make<SceneObject>("Wonders/WonderCaption.xml");
        game.Make<SceneObject>("Wonders/Wonders.xml");
        var sight = game.Get<WondersSO>().Layers[LayerTypeEnum.Space][0];
        player.FlyTo(Wonder.AboveOf(sight.Place));
        game.Play(0.5);
        // The window opens soon after the arrival and hides the sight, so the visit must not be
        // stored.
        game.Fire(WindowSignal.Open(WindowTypeEnum.CompendiumWindow));
        game.Play(6);
        Assert.False(game.Get<WonderVisits>().Has(sight.Kind, ""));
        game.Fire(new CloseAllWindowsSignal());
        // Flying off to the origin first makes the second approach a new arrival.
        player.FlyTo(default);
        game.Play(1);
        player.FlyTo(Wonder.AboveOf(sight.Place));
        game.Play(4);
        Assert.True(game.Get<WonderVisits>().Has(sight.Kind, ""));
    }

    [Fact]
    public void Only_the_first_visit_to_a_sight_counts_also_after_a_restart()
    {
        using var game = new PlayedGame();
        // All of these wonders are made from the same default, so only the name tells them apart.
        var (nameless, named) = (new Wonder(default), new Wonder(default) { Name = "The moth" });
        foreach (var wonder in (Wonder[])[nameless, named]) Assert.True(game.Get<WonderVisits>().Add(wonder));
        game.Restart();
        foreach (var wonder in (Wonder[])[nameless, named]) Assert.False(game.Get<WonderVisits>().Add(wonder));
        // A new name counts as a first visit even after the others were restored.
        Assert.True(game.Get<WonderVisits>().Add(new Wonder(default) { Name = "The other eye" }));
    }
}
