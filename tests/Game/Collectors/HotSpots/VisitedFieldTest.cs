/*
 * Checks when the game reports that the player visits a field, by listening for FieldVisitSignal
 * while the player is moved. Covered are two overlapping fields, a flight that passes a field
 * without stopping, and a field whose graviton still holds something. Listeners are added after
 * the player is in the starting place, so that visits from getting there are not recorded.
 */
namespace Quenvell.Tests;

public sealed class VisitedFieldTest
{
    [Fact]
    public void Of_fields_that_overlap_the_player_is_at_the_one_whose_middle_is_clearly_nearest()
    {
        using var world = new FieldsInWorld();
        var left = world.Field(HotSpotFieldTypeEnum.Gravity);
        var right = world.Field(HotSpotFieldTypeEnum.Gravity, 1);
        right.WorldPosition = left.WorldPosition + new Vector2(10, 0);
        Fly(0);
        var visits = world.Game.Listen<FieldVisitSignal>();
        Detect(GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Empty(visits);

        // At 6 the right field is nearer, by 4 against 6, but not clearly, so nothing is reported.
        // At 10 the visit begins, and it lasts on the way back at 5 and 4, although the left one
        // is nearer by then.
        Fly(6);
        Assert.Empty(visits);
        Fly(10);
        Fly(5);
        Fly(4);
        Assert.Equal([right], visits.Select(static visit => visit.HotSpotData));
        // Leaving the right field hands the visit to the left one, which the player is still at.
        Detect(GameEntityProximityDetectionActionTypeEnum.Exit);
        Assert.Equal([right, left], visits.Select(static visit => visit.HotSpotData));

        void Fly(float aside) => world.FlyTo(left.Place - FieldSpawner.SeenBeyond + new Vector3(aside, 0, 0));

        void Detect(GameEntityProximityDetectionActionTypeEnum action) =>
            world.Game.Fire(new GameEntityProximityDetectionSignal
            {
                UID = right.OwnerUID,
                GameEntityType = GameEntityTypeEnum.GravityField,
                DetectionActionType = action,
            });
    }

    [Theory]
    [InlineData(1.2f)]
    [InlineData(1.5f)]
    public void Flying_past_is_no_visit(float seconds)
    {
        using var world = new FieldsInWorld();
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        world.FlyTo(field.Place - new Vector3(60, 0, 0));
        var near = world.Game.Listen<GameEntityProximityDetectionSignal>();
        var visits = world.Game.Listen<FieldVisitSignal>();
        // Covers 120 units in 1.2 or 1.5 seconds, so 100 or 80 units a second.
        world.FlyTo(field.Place + new Vector3(60, 0, 0), seconds);
        // Proves that the field was noticed on the way; otherwise the missing visit below would
        // show nothing.
        Assert.Contains(near, signal => signal.UID == field.OwnerUID);
        Assert.DoesNotContain(visits, visit => visit.HotSpotData == field);

        // As fast as the quicker flight, 60 units in 0.6 seconds, but it ends at the field and
        // therefore counts.
        world.FlyTo(field.Place, seconds: 0.6f);
        Assert.Equal(field, visits[^1].HotSpotData);
    }

    [Fact]
    public void A_player_who_comes_for_what_a_graviton_holds_takes_that_first()
    {
        using var world = new FieldsInWorld();
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        world.FlyTo(field.Place + new Vector3(60, 0, 0));
        world.Game.PutGraviton(field);
        var graviton = world.Game.Get<GravitonManager>().GravitonDataList[0];
        graviton.ResourcesInStorage[ResourceTypeEnum.Quark] = 12;
        world.Take(field, field.ParticlesRemainToCollect);
        world.Game.Do(() => world.Game.Get<PlayerStorageManager>().UnloadPlayerStorage());
        var left = new List<int>();
        // Notes what the graviton still holds at the very moment of the visit. A visit to another
        // field gives -1, so a last entry of 0 means both the right field and an empty graviton.
        world.Game.Get<SignalBus>().Subscribe<FieldVisitSignal>(visit => left.Add(visit.HotSpotData == field ? graviton.CountStored() : -1), new Lifetime());

        world.FlyTo(field.Place);
        world.Game.Play(2.5);
        Assert.Equal(0, left[^1]);
    }
}
