using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Play;

/// <summary>What a player does in far space, as steps of a script.</summary>
internal sealed class SpaceErrands(PlayView view, bool invests)
{
    private readonly SupplyErrands _supply = new(view, invests);

    private List<StarData> Stars => view.Get<StarMediator>().GetDataFromSave();

    private SpaceMediator Space => view.Get<SpaceMediator>();

    /// <summary>To unload, if to nothing else. The sector can be seen once it has a black hole.</summary>
    private string Leave =>
        (view.Get<BlackHoleMediator>().GetDataFromSave() is [_, ..] ? "press ReturnToGalaxyButton; wait 3" : "press PreviousLayerButton; wait 8")
        + "; fly to singularity";

    /// <summary>On a site, or as the first one of a region. A region offers its stars only to who can pay one.</summary>
    public string BuildStar()
    {
        var sites = view.Get<StarSites>();
        if (view.Get<StructureManager>().GetDataFromSave().Find(site => !site.IsBuilt && sites.IsStar(site.StructureType)) is { } site)
            return _supply.Bring(PriceOf(site.StructureType), InSector("fly to star site; wait 2.5"));
        var region = view.Get<StarburstRegionManager>().GetDataFromSave().FirstOrDefault(static region =>
            region.StarburstRegionState == StarburstRegionStateEnum.Center);
        if (region is null) return _supply.Get(Hydrogen);
        var (star, button) = region.Area == 0
            ? (StructureTypeEnum.StarPopulationIII, "PopulationIII")
            : (StructureTypeEnum.StarPopulationIIBlueStraggler, "PopulationII");
        return _supply.Bring(PriceOf(star), InSector($"fly to region; press StarburstRegionCenterBillboard/Button; press {button}/Button; wait 4"));
    }

    /// <summary>
    /// Sees to a star that has ended: gathers what lies around its core, and decides. While none has, he builds the next or gathers what it burns.
    /// </summary>
    public string TendStars()
    {
        if (Stars is [{ CurrentStarState: < StarStateEnum.StarCore } first])
            return view.Get<SpaceWork>().Find(new Errand(MissionTypeEnum.StructureOwning)).MustWait ? "" : In(first.StarUID, "wait 5"); // To see how it ends.
        var here = Space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem ? Space.GetCurrentSolarSystem() : null;
        var star = Stars.Find(star => star.CurrentStarState == StarStateEnum.StarCore && (here is null || star.StarUID == here));
        if (star is null) return here is not null ? Leave : BuildStar();
        var remnant = ChooseRemnant(star);
        if (remnant != StructureTypeEnum.None && !CanPay(remnant))
            return here is not null ? Leave : _supply.Bring(view.Get<SupernovaRemnants>().GetNeeds(remnant), "");
        if (here is null) return In(star.StarUID, "");
        if (star.PersistentParticlesToCollect.Count == 0) return $"fly to shown star; {Decide(remnant)}";
        if (view.FindPressable("CollectButton") is not null) return "press CollectButton; wait 2";
        return view.Get<PlayerStorageManager>().FreeSpace > 0 ? "fly to shown star; fly to particles 10" : Leave;
    }

    public string GrowBlackHole()
    {
        var upgrades = view.Get<BlackHoleUpgrades>();
        return view.Get<BlackHoleMediator>().GetDataFromSave() is [var first, ..] && upgrades.HasEnoughStars(first)
            ? _supply.Bring(upgrades.GetPrice(first), InSector("fly to singularity; press BlackHoleUpgradesButton; press BlackHoleUpgrade; wait 6"))
            : TendStars();
    }

    /// <summary>Lets the black hole of one more region grow, once enough stars have ended around it.</summary>
    public string OpenRegion()
    {
        var upgrades = view.Get<BlackHoleUpgrades>();
        return view.Get<BlackHoleMediator>().GetDataFromSave()?.Find(upgrades.HasEnoughStars) is { } blackHole
            ? _supply.Bring(
                upgrades.GetPrice(blackHole), InSector($"fly to star {blackHole.UID}; press BlackHoleBillboard/Button; press BlackHoleUpgrade; wait 6"))
            : TendStars();
    }

    /// <summary>Does it in a solar system, or goes there first.</summary>
    public string In(string system, string script)
    {
        if (Space.GetCurrentSpaceViewType() != SpaceViewTypeEnum.SolarSystem)
            return _supply.In(LayerTypeEnum.Space, $"fly to star {system}; press EnterButton; wait 2");
        return Space.GetCurrentSolarSystem() == system ? script : Leave;
    }

    /// <summary>The first stars leave nothing but their core, except the one in the middle. Of what is left of the others he wants some of each kind.</summary>
    private StructureTypeEnum ChooseRemnant(StarData star)
    {
        if (view.Get<StarburstRegionMediator>().GetDataFromSave(star.StarUID) is not null) return StructureTypeEnum.BlackHole;
        if (star.StarType == StructureTypeEnum.StarPopulationIII) return StructureTypeEnum.None;
        StructureTypeEnum[] remnants = [StructureTypeEnum.WhiteDwarf, StructureTypeEnum.NeutronStar];
        var rarest = remnants.OrderBy(remnant => Stars.Count(star => star.SupernovaRemnantType == remnant)).ToArray();
        return Array.Find(rarest, CanPay) is var found and not StructureTypeEnum.None ? found : StructureTypeEnum.NeutronStar; // Nucleons can always be had.
    }

    private bool CanPay(StructureTypeEnum remnant) =>
        view.Get<ResourcesMediator>().CheckIfPlayerHasRequiredResources(view.Get<SupernovaRemnants>().GetNeeds(remnant));

    private static string Decide(StructureTypeEnum remnant) => remnant switch
    {
        StructureTypeEnum.None => "press CollectStarCoreButton; wait 1",
        StructureTypeEnum.WhiteDwarf => "press BuildButton; wait 1; press Dwarf/Button; wait 2",
        StructureTypeEnum.NeutronStar => "press BuildButton; wait 1; press Star/Button; wait 2",
        _ => "press BuildButton; wait 1; press BlackHole/Button; wait 2",
    };

    private Dictionary<ResourceTypeEnum, int> PriceOf(StructureTypeEnum star) =>
        view.Get<StructureManager>().GetStructureResources(star)
            .ToDictionary(static cost => cost.Key, cost => cost.Value * view.Get<StarSites>().CostMultiplier);

    private string InSector(string script) =>
        Space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem ? Leave : _supply.In(LayerTypeEnum.Space, script);
}
