/*
 * Follows the bonus equipment that floats in the world and is earned with a video: when it
 * appears, how the player gets it, and where it may be. The tests let the spawn time pass and
 * count the items in the world with Floating. The last test needs no item and compares the
 * configured spawn points with the places that are taken.
 */
namespace Quenvell.Tests;

public sealed class BonusEquipmentTest : IDisposable
{
    private readonly PlayerInWorld _flight = new();

    private PlayedGame Game => _flight.Game;

    private int Floating => _flight.World.Query<BonusEquipmentPickUpItemComponentData>().Count;

    public void Dispose() => _flight.Dispose();

    [Fact]
    public void A_video_earns_the_jetpack_that_floats_in_the_layer_and_the_next_one_comes_later()
    {
        // A pool of one makes the item known in advance. Its 299.2 seconds are shown as 300s, so
        // the text rounds up.
        Game.Get<BonusEquipmentItemSpawnerSO>().EquipmentPool = [new BonusEquipmentPoolItem(EquipmentTypeEnum.Jetpack, 299.2)];
        Game.Load(SceneTypeEnum.UI);
        Assert.Equal(0, Floating);
        Game.LetPass(TimeSpan.FromSeconds(901));
        Assert.Equal(1, Floating);
        var billboard = Game.Scene(SceneTypeEnum.UI).Find<Widget>("BonusEquipmentItemBillboard");
        Assert.False(billboard.Active);

        _flight.FlyTo(Game.Get<BonusPlayerEquipmentSpawnerManager>().Item!.Value.Place);
        Assert.Equal((true, "Makes you faster for 300s"), (billboard.Active, billboard.Find<Label>("DurationInfoText").Text));
        Game.Press(billboard.Find<Button>("WatchAdButton"));
        // The video doesn't start at once. The test waits until the transmission is there before
        // playing it to its end.
        Game.PlayUntil(() => Game.Get<Scenes>().Root.Find("Transmission") is not null);
        Game.HearOut();
        Game.PlayUntil(() => Game.Get<PlayerEquipmentManager>().Wears(EquipmentTypeEnum.Jetpack));
        Game.Play(1);
        Assert.Equal((0, false), (Floating, billboard.Active));
        Game.LetPass(TimeSpan.FromSeconds(901));
        Assert.Equal(1, Floating);
    }

    [Theory]
    [InlineData(LayerTypeEnum.QGP, 1)]
    [InlineData(LayerTypeEnum.Space, 0)]
    public void An_item_moves_with_the_player_from_layer_to_layer_but_waits_while_they_are_in_space(LayerTypeEnum due, int floating)
    {
        // The layer at the moment when the item is due. In space none is placed, yet it must be
        // there as soon as the player enters the atom.
        Game.Show(due);
        Game.LetPass(TimeSpan.FromSeconds(901));
        Assert.Equal(floating, Floating);
        // Space comes between two other layers, to show that the item goes away there and returns
        // afterwards.
        foreach (var (layer, expected) in new[] { (LayerTypeEnum.Atom, 1), (LayerTypeEnum.Space, 0), (LayerTypeEnum.QGP, 1) })
        {
            Game.Show(layer);
            Assert.Equal(expected, Floating);
        }
    }

    /// <summary>Otherwise two cards open on top of each other.</summary>
    [Fact]
    public void Equipment_never_waits_at_a_field_or_a_building()
    {
        // Fields become known bit by bit. Checked too early, the list would lack some and the test
        // could pass wrongly.
        Game.PlayUntil(() => Game.Get<GenericFieldsManager>().KnowsWholeArea);
        var taken = Game.Get<GenericFieldsManager>().GetHotSpotDataArray().Select(static field => (field.HotSpot.Place, field.HotSpot.Radius))
            .Concat(Game.Get<StructureSitesSO>().Sites.Values.Select(static site => (Place: site.Position, site.Radius))).ToList();
        // With an empty list the check below would pass for any spawn point.
        Assert.NotEmpty(taken);
        Assert.All(Game.Get<BonusEquipmentItemSpawnerSO>().SpawnPoints, place =>
            Assert.DoesNotContain(taken, other => Vector3.Distance(place, other.Place) < other.Radius + FieldSpawner.Surroundings));
    }
}
