/*
 * Wraps PlayerInWorld for tests that take place in space. The constructor and Restart both end in
 * Arrive, so callers start with the space layer shown and 2.5 seconds played. The other methods
 * fire the game's own signals or pay resources, and the properties read the running game afresh at
 * each call.
 */
namespace Quenvell.Tests;

/// <summary>A game in which the player flies over the first sector.</summary>
internal sealed class PlayerInSpace : IDisposable
{
    private readonly PlayerInWorld _player;

    public PlayerInSpace(params object[] installers)
    {
        _player = new PlayerInWorld(installers);
        Arrive();
    }

    public PlayedGame Game => _player.Game;

    public StarburstRegionData Region => Game.Get<StarburstRegionManager>().GetDataFromSave()[0];

    public SpaceViewTypeEnum View => Game.Get<SpaceManager>().CurrentSpaceViewType;

    /// <summary>The sites of stars that aren't paid.</summary>
    public IReadOnlyList<StructureData> Sites =>
        [.. Game.Get<StructureManager>().GetDataFromSave().Where(site => Game.Get<StarSites>().IsStar(site.StructureType) && !site.IsBuilt)];

    public int Count(GameEntityTypeEnum kind)
    {
        var count = 0;
        foreach (var thing in Game.Get<World>().Query<SpaceObject>().Each<SpaceObject>()) count += thing.GameEntityType == kind ? 1 : 0;

        return count;
    }

    /// <summary>
    /// The region's UID goes into the signal together with fixed Population III types, so tests
    /// that need another type change the saved record afterwards.
    /// </summary>
    public void Configure(StarburstRegionData region) => Game.Fire(new StarburstRegionConfigurationCompleteSignal
    {
        UID = region.UID,
        StarburstRegionType = StructureTypeEnum.StarburstRegionPopulationIII,
        StarType = StructureTypeEnum.StarPopulationIII,
    });

    public void FlyTo(Vector3 place) => _player.FlyTo(place);

    /// <summary>Brings these amounts to a site, and waits until they have arrived.</summary>
    public void Deliver(Vector3 place, int hydrogen, int helium)
    {
        // Both amounts are paid before the flight, so the player already has them on reaching the
        // site.
        Game.Pay(ResourceTypeEnum.Hydrogen, hydrogen);
        Game.Pay(ResourceTypeEnum.Helium, helium);
        FlyTo(place);
        Game.Play(2.2);
    }

    public void Enter(string solarSystem) =>
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = solarSystem });

    /// <summary>Lets a star begin to form, and returns its UID.</summary>
    public string BuildStar(string? blackHole = null, string uid = "star", Vector3? place = null)
    {
        // The signal begins the star directly, without a site, a flight or a payment in this
        // method. Tests that build several stars must pass different UIDs, as the default is the
        // same each time.
        Game.Fire(new StructureBuildSignal
        {
            UID = uid,
            ParentUID = "GalaxySector0",
            OtherRelationUID = blackHole,
            StructureGroupType = StructureGroupTypeEnum.Star,
            StructureType = StructureTypeEnum.StarPopulationIII,
            WorldPosition = place ?? new Vector3(0, 0, 900),
        });
        return uid;
    }

    public void Restart(TimeSpan away = default, Action? meanwhile = null)
    {
        _player.Restart(away, meanwhile);
        Arrive();
    }

    public void Dispose() => _player.Dispose();

    private void Arrive()
    {
        Game.Show(LayerTypeEnum.Space);
        Game.Play(2.5);
    }
}
