using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Play;

/// <summary>Scripts for stars, black holes and regions.</summary>
internal sealed class SpaceErrands(PlayView view, bool invests)
{
    private readonly SupplyErrands _supply = new(view, invests);

    private List<StarData> Stars => view.Get<StarMediator>().GetDataFromSave();

    private SpaceMediator Space => view.Get<SpaceMediator>();

    /// <summary>Leaves the solar system and unloads at the singularity. The sector is accessible only after the first black hole.</summary>
    private string Leave =>
        (view.Get<BlackHoleMediator>().GetDataFromSave() is [_, ..] ? "press ReturnToGalaxyButton; wait 3" : "press PreviousLayerButton; wait 8")
        + "; fly to singularity";

    /// <summary>Builds a star on an open site, or the first one of a region. The player must be able to pay it before the region offers it.</summary>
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

    /// <summary>Gathers the remains of a star that has ended and decides what becomes of its core. Without such a star, the next one is built.</summary>
    public string TendStars()
    {
        if (Stars is [{ CurrentStarState: < StarStateEnum.StarCore } first])
            return In(first.StarUID, "wait 5"); // Waits for its end.
        var here = Space.IsInSystem ? Space.GetCurrentSolarSystem() : null;
        var star = Stars.Find(star => star.CurrentStarState == StarStateEnum.StarCore && (here is null || star.StarUID == here));
        if (star is null) return here is not null ? Leave : BuildStar();
        var remnant = ChooseRemnant(star);
        if (remnant != StructureTypeEnum.None && !CanPay(remnant))
            return here is not null ? Leave : _supply.Bring(view.Get<SupernovaRemnants>().GetPrice(remnant), "");
        if (here is null) return In(star.StarUID, "");
        if (star.PersistentParticlesToCollect.Count == 0) return $"fly to shown star; {Decide(remnant)}";
        if (view.FindPressable("CollectButton") is not null) return "press CollectButton; wait 2";
        return "fly to shown star; fly to particles 10";
    }

    public string GrowBlackHole()
    {
        var upgrades = view.Get<BlackHoleUpgrades>();
        return view.Get<BlackHoleMediator>().GetDataFromSave() is [var first, ..] && upgrades.HasEnoughStars(first)
            ? _supply.Bring(upgrades.GetPrice(first), InSector("fly to singularity; press BlackHoleUpgradesButton; press BlackHoleUpgrade; wait 6"))
            : TendStars();
    }

    /// <summary>Grows the black hole of another region once enough stars have ended around it.</summary>
    public string OpenRegion()
    {
        var upgrades = view.Get<BlackHoleUpgrades>();
        return view.Get<BlackHoleMediator>().GetDataFromSave()?.Find(upgrades.HasEnoughStars) is { } blackHole
            ? _supply.Bring(
                upgrades.GetPrice(blackHole), InSector($"fly to star {blackHole.UID}; press BlackHoleBillboard/Button; press BlackHoleUpgrade; wait 6"))
            : TendStars();
    }

    /// <summary>Runs the script in this solar system, or travels there first.</summary>
    public string In(string system, string script)
    {
        if (!Space.IsInSystem)
            return _supply.In(LayerTypeEnum.Space, $"fly to star {system}; press EnterButton; wait 2");
        return Space.GetCurrentSolarSystem() == system ? script : Leave;
    }

    /// <summary>
    /// The star in the middle of a region becomes a black hole, and the other first stars leave only their core. For later stars the player chooses the rarest
    /// affordable remnant.
    /// </summary>
    private StructureTypeEnum ChooseRemnant(StarData star)
    {
        if (view.Get<StarburstRegionMediator>().GetDataFromSave(star.StarUID) is not null) return StructureTypeEnum.BlackHole;
        if (star.StarType == StructureTypeEnum.StarPopulationIII) return StructureTypeEnum.None;
        StructureTypeEnum[] remnants = [StructureTypeEnum.WhiteDwarf, StructureTypeEnum.NeutronStar];
        var rarest = remnants.OrderBy(remnant => Stars.Count(star => star.SupernovaRemnantType == remnant)).ToArray();
        return Array.Find(rarest, CanPay) is var found and not StructureTypeEnum.None ? found : StructureTypeEnum.NeutronStar; // It only costs nucleons.
    }

    private bool CanPay(StructureTypeEnum remnant) =>
        view.Get<ResourcesMediator>().CheckIfPlayerHasRequiredResources(view.Get<SupernovaRemnants>().GetPrice(remnant));

    private string Decide(StructureTypeEnum remnant) => remnant switch
    {
        StructureTypeEnum.None => "press CollectStarCoreButton; wait 1",
        StructureTypeEnum.WhiteDwarf => "press BuildButton; wait 1; press Dwarf/Button; wait 4",
        StructureTypeEnum.NeutronStar => "press BuildButton; wait 1; press Star/Button; wait 4",
        _ when view.Get<SupernovaRemnants>().GetPrice(remnant).Count == 0 => "press BuildButton; wait 1; press BlackHole/ButtonPremium; wait 7",
        _ => "press BuildButton; wait 1; press BlackHole/Button; wait 7",
    };

    private Dictionary<ResourceTypeEnum, int> PriceOf(StructureTypeEnum star) =>
        view.Get<StructureManager>().GetStructureResources(star)
            .ToDictionary(static cost => cost.Key, cost => cost.Value * view.Get<StarSites>().CostMultiplier);

    private string InSector(string script) =>
        Space.IsInSystem ? Leave : _supply.In(LayerTypeEnum.Space, script);
}
