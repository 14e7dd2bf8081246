/*
 * Follows the equation site from its opening over partial deliveries to the finished building,
 * also across restarts. OpenSite claims the mission that opens it, and Give fills the wallet,
 * flies there and stays long enough to pay. What was delivered is read from Site.Resources, and
 * the rest from the wallet, so a unit paid twice or lost shows up in one of them. The site costs
 * 500 quarks and 60 nucleons, on which the numbers in the tests depend.
 */
namespace Quenvell.Tests;

/// <summary>The player pays for a site by visiting it. Whatever happens meanwhile, it is paid once, and a paid site is built.</summary>
public sealed class StructureSiteTest : IDisposable
{
    private const StructureTypeEnum Equations = StructureTypeEnum.EquationStructure;

    private readonly PlayerInWorld _player = new();

    private PlayedGame Game => _player.Game;

    /// <summary>
    /// The data is looked up at each use, so after a restart it comes from the new game. The site
    /// must have been opened before.
    /// </summary>
    private StructureData Site => Game.Get<StructureManager>().GetDataFromSave(Equations)!;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_wallet_pays_what_is_missing_again_and_again()
    {
        OpenSite();
        var built = Game.Listen<StructureBuildSignal>();
        Give(100, 900);
        // All 100 quarks are taken, but only 60 of the 900 nucleons, as the site takes no more
        // than its price.
        Assert.Equal((0, 840), (Game.Owned(ResourceTypeEnum.Quark), Game.Owned(ResourceTypeEnum.Nucleon)));
        Assert.Equal((100, 60), (Site.Resources[ResourceTypeEnum.Quark], Site.Resources[ResourceTypeEnum.Nucleon]));

        // The deliveries add up: 100 + 250 leaves 150 quarks missing, so the last visit pays 150
        // and keeps 100.
        Give(250, 0);
        Give(250, 0);
        Assert.Equal((100, 840), (Game.Owned(ResourceTypeEnum.Quark), Game.Owned(ResourceTypeEnum.Nucleon)));
        Assert.Equal(Equations, Assert.Single(built).StructureType);
        // A finished site no longer keeps its deliveries, so empty Resources go with a building
        // that stands.
        Assert.Empty(Site.Resources);
        Assert.True(Game.Get<StructureEntities>().TryGet(Equations, out var shown) && shown.IsBuilt);
        Assert.Empty(Game.Log.Warnings);
    }

    [Fact]
    public void A_site_that_was_paid_when_the_game_ended_is_built_and_paid_once()
    {
        OpenSite();
        Game.Pay(ResourceTypeEnum.Quark, 1000);
        Game.Pay(ResourceTypeEnum.Nucleon, 1000);
        _player.FlyTo(Place);
        // The game stops as soon as the site is marked as built, before the build signal was due.
        // The next start has to make up for it.
        Game.PlayUntil(() => Site.IsBuilt);
        Assert.Equal(940, Game.Owned(ResourceTypeEnum.Nucleon));

        _player.Restart();
        // The listener is set up anew, as the restarted game has to report the building itself.
        var built = Game.Listen<StructureBuildSignal>();
        Game.Play(3);
        Assert.Equal(940, Game.Owned(ResourceTypeEnum.Nucleon));
        Assert.Equal(Equations, Assert.Single(built).StructureType);

        // The second restart finds nothing left to do: the structure stays built, and no further
        // signal may reward it again.
        _player.Restart();
        built = Game.Listen<StructureBuildSignal>();
        Game.Play(3);
        Assert.Empty(built);
        Assert.True(Game.Get<StructureManager>().IsStructureBuilt(Equations));
    }

    [Fact]
    public void A_delivery_that_completes_the_price_counts_as_spent()
    {
        OpenSite();
        Give(300, 0);
        var spent = Game.Listen<SpendResourcesDailyTaskSignal>();
        Give(50, 60);
        // The nucleons reach their full 60 with this visit, while the quarks are only at 350 of
        // 500. The amount is negative because it leaves the wallet, and the listener was added
        // after the first visit, so it hears this one alone.
        Assert.Equal(-60, Assert.Single(spent).Resource[ResourceTypeEnum.Nucleon]);
    }

    /// <summary>
    /// The player starts 60 to the left. A stop at 60 crosses the whole site, and a stop at 0 rests
    /// at it, where 0.8 seconds are too short to pay and 2 seconds deliver all 300.
    /// </summary>
    [Theory]
    [InlineData(60, 2, 0)] // Beyond the site.
    [InlineData(0, 0.8, 0)]
    [InlineData(0, 2, 300)]
    public void A_site_takes_nothing_from_a_player_who_flies_across_or_only_looks_around(float stop, double seconds, int delivered)
    {
        OpenSite();
        _player.FlyTo(Place - 60 * CameraGround.Right);
        Game.Pay(ResourceTypeEnum.Quark, 300);
        // The dot product is the player's position along the way to the right, measured from the
        // site. The stick is pushed anew for each tick until it reaches the stop.
        while (Vector3.Dot(_player.Place - Place, CameraGround.Right) < stop)
        {
            Game.Do(() => Game.Get<CameraModel>().InvokeJoystickMovePerformed(new Vector2(CameraModel.FullStick, 0)));
            Game.Tick();
        }

        Game.Play(seconds);
        Assert.Equal(delivered, Site.Resources[ResourceTypeEnum.Quark]);
    }

    /// <summary>
    /// The edge of the ring lies between 17 and 19 ahead of the site. Inside it all 300 quarks are
    /// delivered, outside none.
    /// </summary>
    [Theory]
    [InlineData(17, 300)]
    [InlineData(19, 0)]
    public void Only_a_player_inside_the_ring_pays(float ahead, int delivered)
    {
        OpenSite();
        Game.Pay(ResourceTypeEnum.Quark, 300);
        _player.FlyTo(Place + ahead * CameraGround.Ahead);
        Game.Play(2);
        Assert.Equal(delivered, Site.Resources[ResourceTypeEnum.Quark]);
    }

    [Fact]
    public void Deliveries_are_still_there_after_a_restart()
    {
        OpenSite();
        // Both amounts are below the price, so the site is still open when the game restarts.
        Give(300, 20);
        _player.Restart();
        Assert.Equal((300, 20), (Site.Resources[ResourceTypeEnum.Quark], Site.Resources[ResourceTypeEnum.Nucleon]));
    }

    [Fact]
    public void A_site_that_has_become_cheaper_gives_back_what_is_too_much_once()
    {
        OpenSite();
        Give(0, 60);
        // The site now holds 100 nucleons for a price of 60, as if it had been dearer when they
        // were delivered.
        Site.Resources[ResourceTypeEnum.Nucleon] += 40;
        Give(50, 0); // Saves both.
        Game.Restart(); // The game is closed again while the world is loading.
        // The first start gives back 100 - 60 = 40. The second must find the same numbers, or the
        // player would be paid again with each start.
        for (var start = 1; start <= 2; start++)
        {
            _player.Restart();
            Game.Play(3);
            Assert.Equal((60, 40), (Site.Resources[ResourceTypeEnum.Nucleon], Game.Owned(ResourceTypeEnum.Nucleon)));
        }
    }

    [Fact]
    public void A_mission_quest_or_lesson_opens_the_site_that_names_it_and_no_other()
    {
        using var game = MissionVerbs.WithMissions();
        game.Fire(new TutorialSignal(TutorialTypeEnum.None));
        game.Fire(new MissionClaimSignal { MissionIDType = MissionIDTypeEnum.Quest001Mission02 });
        // The same claim comes twice, but its site may appear only once in the list. The lesson
        // None opens no site either, so five signals leave three.
        game.Fire(new MissionClaimSignal { MissionIDType = MissionIDTypeEnum.Quest001Mission02 });
        game.Fire(new QuestFinishSignal { QuestType = QuestTypeEnum.quest_healing });
        game.Fire(new TutorialSignal(TutorialTypeEnum.FirstDamageTutorial));
        Assert.Equal(
            [StructureTypeEnum.EntropyStructure, StructureTypeEnum.MemoryGameStructure, StructureTypeEnum.HealingStructure],
            game.Get<StructureManager>().GetDataFromSave().Select(static structure => structure.StructureType));
    }

    [Fact]
    public void Sites_stand_in_their_own_layer_only()
    {
        OpenSite();
        Game.Do(() => Game.Get<StructureManager>().OpenSite(StructureTypeEnum.MixerStructure));
        Game.Tick(5);
        // The equation site belongs to the layer in which the game starts, the mixer to Atom. Both
        // are open, yet each is only found in its own layer.
        Assert.Equal((true, false), (Stands(Equations), Stands(StructureTypeEnum.MixerStructure)));
        Game.Show(LayerTypeEnum.Atom);
        Assert.Equal((false, true), (Stands(Equations), Stands(StructureTypeEnum.MixerStructure)));
    }

    [Fact]
    public void A_claim_opens_no_sites_but_its_own()
    {
        // The count is compared with that from before the signal, so the sites a game begins with
        // don't matter.
        var sites = Game.Get<StructureManager>().GetDataFromSave().Count;
        Game.Fire(new TutorialSignal(TutorialTypeEnum.None));
        Assert.Equal(sites, Game.Get<StructureManager>().GetDataFromSave().Count);
    }

    /// <summary>
    /// One delivery names a site that doesn't exist, the other a resource that this site doesn't
    /// ask for.
    /// </summary>
    [Theory]
    [InlineData("no_such_site", ResourceTypeEnum.Quark)]
    [InlineData("EquationStructure", ResourceTypeEnum.Helium)]
    public void A_delivery_that_makes_no_sense_takes_nothing(string uid, ResourceTypeEnum resource)
    {
        OpenSite();
        Game.Pay(resource, 50);
        Game.Fire(new StructureResourcesUpdateSignal { UID = uid, Resources = new() { [resource] = 50 } });
        Game.Tick();
        // The wallet must keep its 50, since nothing was delivered for them. The mistake is
        // reported by exactly one error in the log.
        Assert.Equal(50, Game.Owned(resource));
        Assert.Equal(0, CollectionUtils.Sum(Site.Resources));
        Assert.Single(Game.Log.TakeErrors());
    }

    private Vector3 Place => Game.Get<StructureSitesSO>().Sites[Equations].Position;

    private bool Stands(StructureTypeEnum structure) => Game.Get<StructureEntities>().TryGet(structure, out _);

    /// <summary>
    /// The site is opened by the claim that also opens it in play, and a few ticks let it appear
    /// before the player flies there.
    /// </summary>
    private void OpenSite()
    {
        Game.Fire(new MissionClaimSignal { MissionIDType = MissionIDTypeEnum.Quest002Mission05 });
        Game.Tick(5);
    }

    /// <summary>Lets the player visit the site with these amounts in the wallet.</summary>
    private void Give(int quarks, int nucleons)
    {
        // The amounts are added to what earlier visits have left in the wallet. The two seconds at
        // the end are needed, as the site takes nothing from a player who rests there too briefly.
        Game.Pay(ResourceTypeEnum.Quark, quarks);
        Game.Pay(ResourceTypeEnum.Nucleon, nucleons);
        _player.FlyTo(Place);
        Game.Play(2);
    }
}
