/*
 * Checks when improving a gravity field counts as a bargain and which field a mission leads to.
 * Both tests pay in quarks step by step or place gravitons, then ask the game's services for their
 * answer. They share a game that the constructor opens on the QGP layer, and fields sorted by
 * their distance from the origin.
 */
namespace Quenvell.Tests;

public sealed class FieldBargainsTest : IDisposable
{
    private readonly PlayedGame _game = new(BegunStory.Nothing);

    public FieldBargainsTest()
    {
        _game.OpenWorld();
        _game.Show(LayerTypeEnum.QGP);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Fields_and_gravitons_are_worth_a_word_once_they_get_better_for_next_to_nothing()
    {
        var field = GravityFields()[0];
        var bargains = _game.Get<FieldBargains>();
        Assert.False(bargains.CanImprove(field));
        _game.Pay(ResourceTypeEnum.Quark, 4900);
        Assert.Equal((true, false), (bargains.CanImprove(field), bargains.IsFieldOne(field)));
        // The payments add up to 7100 quarks. That makes the field a bargain, but a graviton can
        // be one only after it has been placed.
        _game.Pay(ResourceTypeEnum.Quark, 2200);
        Assert.Equal((true, false), (bargains.IsFieldOne(field), bargains.IsGravitonOne(field)));
        // The affordable field is not suggested as a pastime while it has no graviton.
        Assert.Null(_game.Get<Pastimes>().Find());
        _game.PutGraviton(field);
        Assert.Equal((true, "A better graviton"), (bargains.IsGravitonOne(field), _game.Get<Pastimes>().Find()?.Title));
    }

    [Fact]
    public void Missions_lead_to_the_working_field_with_the_fewest_levels()
    {
        var fields = GravityFields();
        _game.Pay(ResourceTypeEnum.Quark, 5000);
        _game.PutGraviton(fields[0]);
        _game.PutGraviton(fields[1]);
        // Both fields have a graviton and no levels, so the tie goes to the nearer one. One level
        // on it makes the second field the lowest.
        Assert.Equal(fields[0].Place, Place(MissionTypeEnum.UpgradeGravityField));
        Assert.Equal(fields[0].Place, Place(MissionTypeEnum.Spend));
        fields[0].SpawnAmountLevel = 1;
        Assert.Equal(fields[1].Place, Place(MissionTypeEnum.UpgradeGravityField));
    }

    /// <summary>
    /// The sorting gives the indices a meaning: 0 is the field nearest to the origin.
    /// </summary>
    private HotSpotData[] GravityFields() =>
    [
        .. _game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP)
            .Where(static field => field.FieldType == HotSpotFieldTypeEnum.Gravity).OrderBy(static field => field.Place.Length()),
    ];

    /// <summary>
    /// If no place is found, reading the value throws and the test fails here.
    /// </summary>
    private Vector3 Place(MissionTypeEnum kind) =>
        _game.Get<ErrandPlaces>().Find(new Errand(kind, Resource: ResourceTypeEnum.Quark))!.Value.Position;
}
