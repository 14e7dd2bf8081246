using static Quenvell.Data.MissionIDTypeEnum;

namespace Quenvell.Tests;

/// <summary>The core of a star can be taken only when everything around it is gathered.</summary>
public sealed class GatheringFlightTest : IDisposable
{
    private readonly PlayerInWorld _player = new(BegunStory.NewGame(
        BegunStory.QuestsBefore(QuestTypeEnum.quest_the_first_star),
        Quest007Mission01, Quest007Mission02, Quest007Mission03));

    private PlayedGame Game => _player.Game;

    private WayGoal? Goal => Game.Get<GuidedWay>().Goal;

    public GatheringFlightTest()
    {
        Game.Show(LayerTypeEnum.Space);
        Game.Play(2);
        var region = Game.Get<StarburstRegionManager>().GetDataFromSave()[0];
        Game.Fire(new StructureBuildSignal
        {
            UID = region.UID,
            ParentUID = region.ParentUID,
            StructureGroupType = StructureGroupTypeEnum.Star,
            StructureType = StructureTypeEnum.StarPopulationIII,
            WorldPosition = region.WorldPosition,
        });
        var star = Game.Get<StarMediator>().GetDataFromSave(region.UID)!;
        (star.CurrentStarState, star.PersistentParticlesToCollect) =
            (StarStateEnum.StarCore, new() { [ParticleTypeEnum.Oxygen] = 10, [ParticleTypeEnum.Carbon] = 10 });
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = star.StarUID });
        Game.Play(5);
    }

    public void Dispose() => _player.Dispose();

    [Fact]
    public void One_press_gathers_everything_around_the_first_star_even_with_a_full_storage()
    {
        Game.FillStorage(room: 5);
        Assert.Equal(("Loose atoms", "Oxygen"), (Goal?.Name, Game.Get<SpaceSupplies>().Find(ResourceTypeEnum.Oxygen, 10)[0].Name));
        Game.Do(() => Game.Get<WorkAtHand>().FindWay()!());
        Game.Play(15);
        var load = Game.Get<PlayerStorageManager>().GetLoad();
        Assert.Equal((10, 10), (load[ResourceTypeEnum.Oxygen], load[ResourceTypeEnum.Carbon]));
    }

    [Fact]
    public void A_player_who_steers_gathers_on_their_own()
    {
        Game.Do(() => Game.Get<WorkAtHand>().FindWay()!());
        Game.Play(0.2);
        Game.Do(() => Game.Get<CameraModel>().InvokeJoystickMovePerformed(Vector2.UnitX));
        Game.Do(() => Game.Get<CameraModel>().InvokeJoystickCanceled());
        Game.Play(2);
        Assert.Null(Game.Get<CameraModel>().InvokeFlightGoal());
    }
}
