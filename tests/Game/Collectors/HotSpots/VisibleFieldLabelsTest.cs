/*
 * Checks which field labels can be seen while the player flies around, fills up, unloads and nears
 * the border. The first test is one long journey in a single world, so its steps depend on their
 * order: the fields labelled before the flight are compared with those seen during it and again
 * after unloading. After each change the game plays on for a while before the labels are read
 * through FindVisible. The second test begins from a story in which one tutorial is still open.
 */
namespace Quenvell.Tests;

public sealed class VisibleFieldLabelsTest
{
    [Fact]
    public void Only_a_few_fields_have_labels_which_serve_the_player_and_do_not_cover_each_other()
    {
        using var world = new FieldsInWorld();
        world.Game.Make<SceneObject>("HotSpots/Fields.xml");
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        world.FlyTo(field.Place + new Vector3(20, 0, -20));
        world.Game.Play(0.5);
        var visible = Visible();
        Assert.Contains(visible, label => label.HotSpot == field);
        Assert.InRange(visible.Count, 1, 3);
        // Compares each label with the others by their boxes on the screen, so labels may be close
        // in the world as long as their boxes do not meet there.
        Assert.All(visible, label => Assert.DoesNotContain(visible, other => other != label && Box(other).Meets(Box(label))));

        // An empty field has nothing for the player, unless they are there.
        world.Take(field, field.ParticlesRemainToCollect);
        // Moves from about 28 to about 45 units away, because an empty field keeps its label while
        // the player is at it.
        world.FlyTo(field.Place + new Vector3(32, 0, -32));
        world.Game.Play(0.5);
        Assert.DoesNotContain(Visible(), label => label.HotSpot == field);

        // While the player flies past, no new label appears until they stop.
        var before = Visible().ConvertAll(static label => label.HotSpot);
        var other = world.Field(HotSpotFieldTypeEnum.Gravity, 1).Place + new Vector3(20, 0, -20);
        world.Game.Do(() => world.Game.Get<CameraModel>().InvokeSetCameraPosition(other, 1));
        // Stops short of the end of the flight that was started with 1, so the labels are read
        // while the camera still moves.
        world.Game.Play(0.8);
        Assert.All(Visible(), label => Assert.Contains(label.HotSpot, before));
        world.Game.Play(1);

        // A player with a full storage should unload, so only fields that need no room have labels.
        var storage = world.Game.Get<PlayerStorageManager>();
        world.Game.FillStorage();
        world.Game.Play(0.5);
        Assert.Empty(Visible());
        var lucky = world.Field(HotSpotFieldTypeEnum.Gravity, 1);
        lucky.IsTachyonSpawned = true;
        world.Game.Play(0.5);
        Assert.Equal(lucky, Assert.Single(Visible()).HotSpot);
        lucky.IsTachyonSpawned = false;
        world.Game.Do(() => storage.UnloadPlayerStorage());
        world.Game.Play(0.5);
        Assert.Contains(Visible(), label => !before.Contains(label.HotSpot));

        // Fields behind the wall around the area have no labels.
        var border = world.Game.Get<PlayableAreaMediator>().GetVisibleBorder();
        var beyond = world.Game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP)
            .Where(field => Vector3.Distance(field.Place, PlayableAreaMediator.VisibleMiddle) > border).MinBy(static field => field.Place.Length())!;
        // Stops 30 units short of the field on the line from the origin: for a field at distance
        // 500 that is 470. So it is the border that hides the label, not the distance.
        world.FlyTo(beyond.Place.Direction() * (beyond.Place.Length() - 30));
        world.Game.Play(1);
        Assert.DoesNotContain(Visible(), label => label.HotSpot == beyond);

        static Box Box(FieldDiegetic label) => label.Widget.ScreenBox;

        List<FieldDiegetic> Visible() => FindVisible(world);
    }

    [Fact]
    public void A_locked_gluon_field_shows_its_name_even_to_a_player_with_a_full_storage()
    {
        // Leaves one tutorial out of the finished ones, which keeps the gluon fields locked until
        // the unlock signal is fired below.
        using var world = new FieldsInWorld(BegunStory.From(new NewGameSO
        {
            FinishedTutorials = [.. NewGameSO.PastLessons.FinishedTutorials.Except([TutorialTypeEnum.UnlockVantorNumberTutorial])],
            ClaimedQuests = { QuestTypeEnum.quest_halvik_vantor_six_number },
        }));
        world.Game.Make<SceneObject>("HotSpots/Fields.xml");
        world.Game.FillStorage();
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic);
        world.FlyTo(field.Place);
        world.Game.Play(0.5);
        var label = Assert.Single(FindVisible(world), label => label.HotSpot == field);
        Assert.True(label.Object.Find("Asleep")!.Active);

        world.Game.Fire(new MagneticFieldsUnlockSignal());
        world.Game.Tick();
        Assert.False(label.Object.Find("Asleep")!.Active);
    }

    /// <summary>
    /// Canvases without a field label give null, which OfType drops. A label that is shown but
    /// fully transparent does not count as visible.
    /// </summary>
    private static List<FieldDiegetic> FindVisible(FieldsInWorld world) =>
        [.. world.Game.Get<Canvases>().Shown.Select(static canvas => canvas.Get<FieldDiegetic>()).OfType<FieldDiegetic>()
            .Where(static label => label.Widget.Alpha > 0)];
}
