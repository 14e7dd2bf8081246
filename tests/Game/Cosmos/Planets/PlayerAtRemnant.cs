namespace Quenvell.Tests;

/// <summary>A game in which the player is in a solar system whose star has become a remnant with orbits for planets.</summary>
internal sealed class PlayerAtRemnant : IDisposable
{
    public const string Star = "star";

    private readonly PlayerInSpace _player;

    public PlayerAtRemnant(StructureTypeEnum remnant = StructureTypeEnum.WhiteDwarf, params object[] installers)
    {
        _player = new PlayerInSpace(installers);
        _player.BuildStar();
        Game.Get<StarMediator>().GetDataFromSave(Star)!.CurrentStarState = StarStateEnum.StarCore;
        Enter();
        Game.Pay(ResourceTypeEnum.Tachyon, 10);
        Game.Do(() => Assert.True(Game.Get<SupernovaRemnants>().TryBuild(Star, remnant, isPremium: true)));
        Game.Play(6); // The player watches how the remnant appears.
    }

    public PlayedGame Game => _player.Game;

    public PlanetManager Planets => Game.Get<PlanetManager>();

    public PlanetProduction Production => Game.Get<PlanetProduction>();

    /// <summary>The free place for the next planet, or null.</summary>
    public PlanetData? Slot => Planets.GetDataFromSave().Find(static planet => planet.IsSlot);

    public Vector3 PlaceOf(string uid) => Game.Get<PlanetMediator>().GetCurrentPlanetPosition(uid)!.Value;

    public void Enter()
    {
        _player.Enter(Star);
        Game.Play(3);
    }

    public void FlyTo(Vector3 place) => _player.FlyTo(place);

    /// <summary>Turns the free place into a planet under construction.</summary>
    public PlanetData Build(StructureTypeEnum type = StructureTypeEnum.PlanetRocky1, int category = 0)
    {
        var slot = Slot!;
        Game.Fire(new CreatePlanetSignal { UID = slot.UID, StructureType = type, CategoryIndex = category });
        Game.Play(0.2);
        return slot;
    }

    /// <summary>Turns the free place into a finished planet.</summary>
    public PlanetData Finish(StructureTypeEnum type = StructureTypeEnum.PlanetRocky1, int category = 0)
    {
        var planet = Build(type, category);
        Game.Fire(new SpeedUpTimeSignal { Guid = planet.UID, Id = CompletedActionTypeEnum.PlanetBuild });
        return planet;
    }

    /// <summary>Turns the free place into a finished planet with a civilization.</summary>
    public PlanetData Settle()
    {
        var planet = Finish();
        Game.Fire(new CreateCivilizationSignal
        {
            UID = planet.UID,
            ParentUID = planet.ParentUID,
            CivilizationType = CivilizationTypeEnum.SulfuricThermobionts,
        });
        return planet;
    }

    /// <summary>Turns the free place into a finished planet, and returns the town on it.</summary>
    public CivilizationData FoundTown() => Game.Get<CivilizationManager>().GetDataFromSave(Settle().UID)!;

    public Widget Open<T>(T signal) where T : WindowSignal
    {
        if (Game.Get<WindowsModel>().Windows.Count == 0) Game.Load(SceneTypeEnum.UI);
        Game.Fire(signal);
        Game.Tick(20);
        return (Widget)Game.FindWindow(signal.WindowType).Object;
    }

    public void Press(Widget widget)
    {
        Game.Press(widget);
        Game.Tick(20);
    }

    public void Restart(TimeSpan away = default)
    {
        _player.Restart(away);
        Enter();
    }

    public void Dispose() => _player.Dispose();
}
