namespace Quenvell.Tests;

public sealed class CameraTest : IDisposable
{
    private readonly FlownGame _flight = new();

    private PlayedGame Game => _flight.Game;

    public void Dispose() => _flight.Dispose();

    [Theory]
    [InlineData("finished")]
    [InlineData("replaced")]
    [InlineData("aborted")]
    public void However_a_camera_move_ends_the_player_is_free_afterwards(string how)
    {
        var holds = Game.Get<PlayerHolds>();
        Ask(CameraAnimatorTypeEnum.PlayableAreaBoundaryZoomOut);
        Game.Play(3);
        Assert.All(
            (PlayerHoldEnum[])[PlayerHoldEnum.Input, PlayerHoldEnum.Buttons, PlayerHoldEnum.Camera], what => Assert.True(holds.IsHeld(what)));
        Assert.True(Game.Get<CameraManager>().MainCamera!.Position.Y > 500);

        if (how == "replaced") Ask(CameraAnimatorTypeEnum.PlayableAreaBoundaryZoomOut);
        if (how == "aborted") Ask(CameraAnimatorTypeEnum.None);
        Game.Play(how == "aborted" ? 0 : 14);

        Assert.Equal("", $"{holds}");
        Assert.InRange(Game.Get<CameraManager>().MainCamera!.Position.Y, how == "aborted" ? 0 : 150, how == "aborted" ? 5000 : 165);
        Assert.Empty(Game.Log.Warnings);
    }

    [Fact]
    public void Even_the_largest_area_fits_into_the_picture()
    {
        Ask(CameraAnimatorTypeEnum.PlayableAreaBoundaryZoomOut, Game.Get<PlayableAreaManager>().GetConfigurationLevel(int.MaxValue).TileArea * 70);
        Game.Play(3);
        var view = Game.Get<CameraManager>().MainCamera!.View;
        var farthest = view.Ray(new Vector2(view.Screen.X / 2, 0)).AtHeight(0)!.Value;
        var inPicture = Vector4.Transform(farthest, view.Matrix);
        Assert.InRange(inPicture.Z / inPicture.W, 0, 1);
    }

    [Fact]
    public void Zooms_that_overlap_add_up_and_only_the_last_says_when_it_is_done()
    {
        var done = 0;
        Game.Get<SignalBus>().Subscribe<ZoomEndSignal>(() => done++);
        var camera = Game.Get<CameraManager>();
        var start = camera.CameraDistance;

        for (var i = 0; i < 2; i++)
        {
            Game.Fire(new ZoomSignal { StartValue = camera.CameraDistance, EndValue = camera.CameraDistance - 40, Duration = 1 });
            Game.Play(0.5);
        }

        Game.Play(0.4);
        Assert.Equal(0, done);
        Game.Play(0.6);
        Assert.Equal((start - 80, 1), (camera.CameraDistance, done));
    }

    [Fact]
    public void The_wheel_changes_the_distance_within_the_limits_of_the_state()
    {
        var camera = Game.Get<CameraManager>();
        Turn(-1);
        Assert.Equal(225, camera.CameraDistance, 0.01f);
        Turn(-5); // One turn of the wheel is one step, however fast it is.
        Assert.Equal(240, camera.CameraDistance, 0.01f);
        for (var i = 0; i < 5; i++) Turn(1);
        Assert.Equal(140, camera.CameraDistance, 0.01f);

        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.GalaxySector });
        Game.Play(2.1);
        Assert.Equal(2000, camera.CameraDistance);

        void Turn(float notches)
        {
            Game.Host.Give(new InputEvent(InputEventKind.Wheel, Amount: new Vector2(0, notches)));
            Game.Play(0.5);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-20)]
    public void The_picture_shows_no_ground_without_fields(float notches)
    {
        using var game = new PlayedGame();
        game.OpenGameScene();
        game.Host.Give(new InputEvent(InputEventKind.Wheel, Amount: new Vector2(0, notches)));
        foreach (var place in (Vector3[])[new(1, 0, 1), new(69, 0, 1), new(69, 0, 69), new(1, 0, 69)])
        {
            game.Do(() => game.Get<CameraModel>().InvokeSetCameraPosition(place, 0));
            game.Play(1);
            var view = game.Get<CameraManager>().MainCamera!.View;
            foreach (var corner in (Vector2[])[new(0, 0), new(1, 0), new(0, 1), new(1, 1)])
            {
                var tile = GridUtils.WorldToTilePosition(new Vector2Int(70, 70), view.Ray(corner * view.Screen).AtHeight(0)!.Value);
                Assert.Contains(tile, game.Get<LayerComponentData>().Tiles);
            }
        }
    }

    [Theory]
    [InlineData(0, "end")]
    [InlineData(1, "quarter, end")]
    public void A_zoom_tells_how_far_it_is_if_it_takes_time(float seconds, string expected)
    {
        var told = new List<string>();
        var signals = Game.Get<SignalBus>();
        signals.Subscribe<ZoomInQuarterOfDurationSignal>(() => told.Add("quarter"));
        signals.Subscribe<ZoomEndSignal>(() => told.Add("end"));

        Game.Fire(new ZoomSignal { EndValue = 300, Duration = seconds });
        Game.Play(seconds + 0.05);

        Assert.Equal((expected, 300), (string.Join(", ", told), Game.Get<CameraManager>().CameraDistance));
    }

    [Theory]
    [InlineData(200, 1, 175)]
    [InlineData(150, 1, 140)]
    [InlineData(150, -1, 175)]
    [InlineData(60, 1, 60)]
    [InlineData(60, -1, 85)]
    [InlineData(500, -1, 500)]
    [InlineData(500, 1, 475)]
    public void The_wheel_ends_at_the_limits_but_never_moves_the_camera_the_other_way(float distance, float notches, float expected)
    {
        Game.Fire(new ZoomSignal { EndValue = distance });
        Game.Tick();
        Game.Do(() => Game.Get<CameraModel>().InvokeScrollZoomPerformed(notches));
        Assert.Equal(expected, Game.Get<CameraManager>().CameraDistance);
    }

    [Fact]
    public void Building_and_giving_up_lead_the_camera_there_and_back()
    {
        var camera = Game.Get<CameraManager>();
        var distances = new List<float>();
        Game.Fire(new StructurePlacementBeginSignal { StructureGroupType = StructureGroupTypeEnum.Star });
        Game.Play(1);
        distances.Add(camera.CameraDistance);
        Game.Fire(new StructurePlacementCanceledSignal());
        Game.Play(1);
        distances.Add(camera.CameraDistance);

        Assert.Equal([2000, 200], distances);
        Assert.Equal(25, camera.MainCamera!.FieldOfView);
    }

    [Fact]
    public void The_view_is_the_usual_one_after_a_visit_to_space()
    {
        var camera = Game.Get<CameraManager>();
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.GalaxySector });
        Game.Play(2.1);
        Assert.Equal((30, 2000), (camera.MainCamera!.FieldOfView, camera.CameraDistance));
        Game.Fire(new ChangeLayerSignal { PreviousLayerType = LayerTypeEnum.Space, CurrentLayerType = LayerTypeEnum.Atom });
        Game.Play(0.2);
        Assert.Equal((25, 150), (camera.MainCamera.FieldOfView, camera.CameraDistance)); // The journey moves it away again.
    }

    [Fact]
    public void A_feature_leads_the_view_until_the_player_takes_over()
    {
        var camera = Game.Get<CameraModel>();
        Game.Do(() => camera.InvokeSetCameraPosition(new Vector3(100, 0, 0), 1));
        Game.Play(1);
        Assert.Equal(new Vector3(100, 0, 0), _flight.Centre);

        Game.Do(() => camera.InvokeSetCameraPosition(Vector3.Zero, 1));
        Game.Play(0.2);
        _flight.Give(InputEventKind.KeyDown, Key.D);
        Game.Play(2);

        Assert.True(_flight.Centre.X > 120);
    }

    [Fact]
    public void Entities_with_the_orient_component_face_the_camera()
    {
        var world = Game.Get<World>();
        var entity = world.Create(new CameraOrientComponentData(), new Transform(new Vector3(30, 5, -20)));
        Game.Tick();

        var turned = world.Get<Transform>(entity);
        var toCamera = Vector3.Normalize(Game.Get<CameraManager>().MainCamera!.Position - turned.Position);
        Assert.Equal(1, Vector3.Dot(Vector3.Transform(Vector3.UnitZ, turned.Rotation), toCamera), 1e-3f);
        Assert.True(Vector3.Transform(Vector3.UnitY, turned.Rotation).Y > 0.5f);
    }

    private void Ask(CameraAnimatorTypeEnum type, float radius = FlownGame.Reach) => Game.Fire(new CameraAnimationSignal
    {
        CameraAnimatorType = type,
        LockPlayerMovement = true,
        LockInGameUI = true,
        UnlockInputDelay = 2,
        AdditionalData = new AdditionalPlayableAreaBoundaryZoomOutCameraData { PlayableRadius = radius },
    });
}
