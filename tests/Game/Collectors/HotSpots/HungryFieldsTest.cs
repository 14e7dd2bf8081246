/*
 * Checks which field the player is sent to when a given amount of hydrogen is missing, and how
 * dangerous that field counts as. The constructor shows the atom layer, fills the wallet, picks
 * two magnetic fields and places the player at the first, so the tests start with a near and a far
 * candidate. They change the far one and ask again through Find, which runs a tick before it
 * searches.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>Where the player is led for hydrogen.</summary>
public sealed class HungryFieldsTest : IDisposable
{
    private readonly FieldsInWorld _world = new(BegunStory.NewGame([], MissionIDTypeEnum.Quest003Mission01));
    private readonly HotSpotData _near, _far;

    public HungryFieldsTest()
    {
        Game.Show(LayerTypeEnum.Atom);
        Game.Pay(Nucleon, 10_000);
        Game.Pay(Electron, 10_000);
        (_near, _far) = (_world.Field(HotSpotFieldTypeEnum.Magnetic), _world.Field(HotSpotFieldTypeEnum.Magnetic, number: 1));
        _world.FlyTo(_near);
    }

    private PlayedGame Game => _world.Game;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void The_player_feeds_the_field_that_makes_most_unless_less_is_enough_or_it_would_hurt_too_much()
    {
        // With equal fields the near one wins. At a capacity of 40 the far one makes more and wins
        // for 500, but not for 10, which the near one covers as well.
        Assert.Equal(_near.Place, Find(500).Position);
        _far.ParticlesCapacity = 40;
        Assert.Equal(_far.Place, Find(500).Position);
        Assert.Equal(_near.Place, Find(10).Position);
        _far.ParticlesCapacity = 45; // The player would keep only a tenth of their health.
        Assert.Equal(_near.Place, Find(500).Position);
    }

    [Fact]
    public void The_player_does_other_work_while_their_string_soon_brings_enough()
    {
        Game.Automate(_far);
        Assert.StartsWith("in about ", Find(40).Arrival, StringComparison.Ordinal);
        Assert.Equal("Hydrogen in about 3m", Find(40).Wait!.Tell());
        Assert.True(Find(40).IsGathered);
        // 4000 is more than the string brings soon, so there is no arrival to wait for and the
        // player is sent to the near field.
        Assert.Equal((null, _near.Place), (Find(4000).Arrival, Find(4000).Position));
    }

    [Fact]
    public void What_a_graviton_holds_comes_first_and_counts_as_dangerous()
    {
        Game.PutGraviton(_far);
        Assert.Equal(_near.Place, Find(500).Position);
        Game.Get<GravitonMediator>().GetGravitonOn(_far.OwnerUID)!.ResourcesInStorage[Hydrogen] = 20;
        Assert.Equal((_far.Place, 20), (Find(500).Position, Game.Get<FieldDanger>().Count(Find(500))));
    }

    [Fact]
    public void Atoms_that_the_player_will_not_catch_are_no_danger()
    {
        _far.ParticlesRemainToCollect = 20;
        var field = Game.Get<NearestFields>().Find(LayerTypeEnum.Atom, field => field == _far)!.Value;
        Assert.Equal(20, CountDanger(field));
        // The same 20 particles count as 20 without a Rest and as 0 once the place carries one.
        Assert.Equal(0, CountDanger(field with { Rest = Game.Get<NearestFields>().FindRest(_far, LayerTypeEnum.Atom) }));
        Game.Automate(_far);
        Assert.Equal(0, CountDanger(field));
    }

    private int CountDanger(MissionPlace place) => Game.Get<FieldDanger>().Count(place);

    private MissionPlace Find(int hydrogen)
    {
        Game.Tick();
        return Game.Get<FieldPlaces>().FindMissing(Hydrogen, hydrogen)!.Value;
    }
}
