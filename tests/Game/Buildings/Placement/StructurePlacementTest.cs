/*
 * Plays the placement of a graviton through its window and checks what stays behind. A test opens
 * the window by signal, flies the camera over a field or over the origin, and reads the button,
 * the message and the holds on the player. xUnit makes a new instance for each case, so each has
 * its own game in _game, which Dispose ends. FlyTo plays on for a second after moving the camera,
 * so the window is judged after it could react to the new place.
 */
namespace Quenvell.Tests;

/// <summary>After a placement, everything is as before, and only what was placed has been paid, whether the player confirmed or not.</summary>
public sealed class StructurePlacementTest : IDisposable
{
    private readonly PlayedGame _game = PlayedGame.FromTitle();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("ConfirmButton", 1)]
    [InlineData("CancelButton", 0)]
    [InlineData("Escape", 0)]
    [InlineData("travel", 0)]
    public void A_graviton_is_placed_over_a_free_field(string end, int placed)
    {
        // The wallet is filled before the balance is noted, so a lower balance at the end can only
        // come from the placement.
        _game.Pay(ResourceTypeEnum.Quark, 10_000);
        _game.Pay(ResourceTypeEnum.Nucleon, 10_000);
        var quarks = _game.Owned(ResourceTypeEnum.Quark);
        _game.Fire(WindowSignal.Open(WindowTypeEnum.StructurePlacementWindow));
        // No graviton can be placed at the origin, so this shows the button locked before a free
        // field unlocks it.
        FlyTo(Vector3.Zero);
        var window = (Widget)_game.FindWindow(WindowTypeEnum.StructurePlacementWindow).Object;
        Assert.False(window.Find<Button>("ConfirmButton").Interactable);
        Assert.Equal("StructurePlacementWindow holds Buttons, Billboards, Labels", _game.Get<PlayerHolds>().ToString());
        Assert.Equal((true, false), (_game.Get<Canvases>().ShowsWorld, _game.Get<Canvases>().ShowsLabels)); // What the pilot carries can still be seen.

        // The field nearest to the origin is taken, and its Place is where the camera must fly.
        var field = _game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).MinBy(static field => field.WorldPosition.Length())!;
        FlyTo(field.Place);
        Assert.True(window.Find<Button>("ConfirmButton").Interactable);
        if (end == "Escape") _game.Type(Key.Escape);
        else if (end == "travel") _game.Fire(new ChangeLayerSignal { CurrentLayerType = LayerTypeEnum.Atom });
        else _game.Press(window.Find<Button>(end));
        _game.Play(3); // New buildings are presented for a moment.

        Assert.False(window.Active);
        // The same text named the window and its three holds while it was open. An empty text
        // means that each of them has been released.
        Assert.Equal("", _game.Get<PlayerHolds>().ToString());
        Assert.Equal(placed, _game.Get<GravitonManager>().GravitonDataList.Count);
        // With placed = 1 the balance must have fallen. With 0 it must not have, so all three ways
        // to give up cost no quarks.
        Assert.Equal(placed > 0, _game.Owned(ResourceTypeEnum.Quark) < quarks);
        Assert.Equal(200, MathF.Round(_game.Get<CameraManager>().CameraDistance));
    }

    [Fact]
    public void The_placement_continues_after_a_pause()
    {
        _game.Fire(WindowSignal.Open(WindowTypeEnum.StructurePlacementWindow));
        _game.Play(1);
        // The pause falls between two seconds of play, and the placement opened before it must
        // still be running afterwards.
        _game.Minimise(TimeSpan.FromSeconds(1));
        _game.Play(1);
        Assert.True(_game.Get<StructurePlacement>().IsRunning);
    }

    [Fact]
    public void Only_a_field_with_a_graviton_is_overlapping()
    {
        var field = _game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).MinBy(static field => field.WorldPosition.Length())!;
        _game.PutGraviton(field);
        _game.Fire(WindowSignal.Open(WindowTypeEnum.StructurePlacementWindow));
        var window = (Widget)_game.FindWindow(WindowTypeEnum.StructurePlacementWindow).Object;
        // Both places lock the button, but for different reasons. Only the field that holds the
        // graviton may be called overlapping, while the origin gets the general message.
        foreach (var (place, message) in new[] { (field.Place, "Can't place, structure is overlapping."), (Vector3.Zero, "Can't place.") })
        {
            FlyTo(place);
            Assert.Equal((message, false), (window.Find<Label>("Message").Text, window.Find<Button>("ConfirmButton").Interactable));
        }
    }

    [Fact]
    public void Only_fields_inside_the_border_are_counted()
    {
        var fields = _game.Get<GenericFieldsManager>();
        // The expected number is taken from the fields themselves, so it is read only once the
        // whole area is known.
        _game.PlayUntil(() => fields.KnowsWholeArea);
        var inside = fields.GetHotSpots(LayerTypeEnum.QGP).Where(field => fields.IsPlayable(field.TilePosition)).ToList();
        // Some fields must lie outside, or the count below would be the same with and without the
        // border.
        Assert.True(inside.Count < fields.GetHotSpots(LayerTypeEnum.QGP).Count);
        Assert.Equal((0, inside.Count), _game.Get<AutomatedFields>().Count(LayerTypeEnum.QGP));
    }

    private void FlyTo(Vector3 place)
    {
        _game.Do(() => _game.Get<CameraModel>().InvokeSetCameraPosition(place, 0.5f));
        _game.Play(1);
    }
}
