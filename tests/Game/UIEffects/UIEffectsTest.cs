/*
 * Checks which bursts and sounds the interface plays for events in the game. Each test fires
 * signals into a loaded interface and then looks at the UIFXPlaySignal messages gathered in
 * _played, the warnings in the log or the burst objects below the Foreground. Playing short
 * stretches of time separates the flight of a burst from its arrival and its end.
 */
namespace Quenvell.Tests;

public sealed class UIEffectsTest : IDisposable
{
    private readonly ShownInterface _interface = new();
    private readonly List<UIFXPlaySignal> _played;

    /// <summary>
    /// The field initializer of _interface runs before this body, so Game can already be used here.
    /// </summary>
    public UIEffectsTest() => _played = Game.Listen<UIFXPlaySignal>();

    private PlayedGame Game => _interface.Game;

    private SceneObject Interface => Game.Scene(SceneTypeEnum.UI);

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_load_that_comes_home_flies_to_its_balances_which_swell_as_it_arrives()
    {
        var (quarks, nucleons) = (Interface.Find<Widget>("Quarks"), Interface.Find<Widget>("Nucleons"));
        // Three resources give only two bursts: Photon has none assigned, which is logged as a
        // warning and does not stop the others.
        Game.Fire(new PlayerStorageUnloadSignal { Resources = { [ResourceTypeEnum.Quark] = 5, [ResourceTypeEnum.Photon] = 2, [ResourceTypeEnum.Helium] = 1 } });
        Assert.Equal([UIFXTypeEnum.QuarkBurst, UIFXTypeEnum.HeliumBurst], _played.Select(burst => burst.Type));
        Assert.Equal("Resource Photon has no ui fx assigned", Assert.Single(Game.Log.Warnings));

        // After 0.65 seconds the burst is still under way and the balance has its normal size. At
        // 0.8 seconds it has swollen by about a tenth, and a second later it is back at exactly 1.
        Game.Play(0.65);
        Assert.Equal(1, quarks.Scale.X);
        Game.Play(0.15);
        Assert.InRange(quarks.Scale.X, 1.08f, 1.13f);
        Game.Play(1);
        Assert.Equal((1, 1), (quarks.Scale.X, nucleons.Scale.X));
    }

    [Fact]
    public void More_bursts_than_are_kept_ready_all_play_and_then_make_room()
    {
        var foreground = Interface.Find("Foreground")!;
        // Counted before the first burst, as the number to which the foreground must return. Burst
        // objects added for the five at once have to be gone at the end.
        var ready = foreground.Children.Count;
        for (var i = 0; i < 5; i++) Game.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.QuarkBurst, Target = UITypeEnum.QuarkCounter });
        Game.Play(0.3);
        Assert.Equal(5, foreground.Children.Count(static burst => burst.Active));
        Assert.All(_played, static burst => Assert.InRange(burst.Particles(), 2, 12));

        Game.Play(2);
        Assert.Equal((0, ready), (foreground.Children.Count(static burst => burst.Active), foreground.Children.Count));
    }

    [Fact]
    public void Every_resource_that_has_a_burst_can_play_it()
    {
        // This includes Photon, which causes a warning when it is unloaded; fired directly with
        // its mapped type, it must cause none.
        foreach (var type in Enum.GetValues<ResourceTypeEnum>().Select(ParticleUtils.ResourceToUIFXType)) Game.Fire(new UIFXPlayParticleSignal { Type = type });
        Assert.Empty(Game.Log.Warnings);
    }

    [Fact]
    public void A_building_appears_in_a_sphere_of_light()
    {
        var sounds = Game.Listen<AudioPlayerSignal>();
        Game.Fire(new StructureCreationSignal { StructureGroupType = StructureGroupTypeEnum.Star });
        // The star plays nothing, so the one burst and the one sound counted below belong to the
        // graviton.
        Assert.Empty(_played);
        Game.Fire(new StructureCreationSignal { StructureGroupType = StructureGroupTypeEnum.Graviton });
        Assert.Equal((1, AudioClipTypeEnum.BuildSphere), (_played.Count, Assert.Single(sounds).AudioClipType));
    }
}
