using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Play;

/// <summary>Scripts for getting what something costs.</summary>
/// <param name="invests">Whether the player first buys what produces resources by itself.</param>
internal sealed class SupplyErrands(PlayView view, bool invests)
{
    public const string OpenCapsule = $"press CapsuleButton; wait 1; {Knock}; {Knock}; {Knock}; wait 1; press ReturnButton; wait 1";

    private const string Knock = "press BackgroundButton; wait 0.4";
    private const double ALoad = 100;
    private const double SomeLoads = 400;
    private const double Plenty = 1000;
    private const int Portions = 10;
    private const double SomeRounds = 45;
    private const float Nearby = 250;
    private const int LoadsToSave = 8;
    private const double PartOfQuarksToKeep = 0.4;

    private ResourcesMediator Wallet => view.Get<ResourcesMediator>();

    private LayerTypeEnum Here => view.Get<GameECSViewsManager>().CurrentLayerType;

    private ResourceTypeEnum AskedResource =>
        view.Get<QuestManager>().GetQuestDataList().Where(static quest => quest.IsOpen).SelectMany(static quest => quest.MissionDataList)
            .FirstOrDefault(static mission => !mission.IsCompleted)?.Settings.TargetMissionResourceType ?? None;

    private FieldAutomation Automation => view.Get<FieldAutomation>();

    private IEnumerable<BlueprintSO> Unknown =>
        view.Get<BlueprintManager>().Blueprints.Where(blueprint => !view.Get<BlueprintManager>().IsBlueprintUnlocked(blueprint.Type));

    /// <summary>Gets the first missing resource of the price, or runs the script if nothing is missing.</summary>
    public string Bring(IEnumerable<KeyValuePair<ResourceTypeEnum, int>> price, string then) => Bring(CollectionUtils.ToAmounts(price), then);

    public string Bring(Dictionary<ResourceTypeEnum, double> price, string then)
    {
        var missing = price.FirstOrDefault(cost => Wallet.ReturnResourceValue(cost.Key) < cost.Value).Key;
        return missing == None
            ? then
            : price.ContainsKey(Quark) ? new SupplyErrands(view, invests: false).Get(missing) : Get(missing); // Saved quarks must not pay for upgrades.
    }

    public string Get(ResourceTypeEnum resource) => resource switch
    {
        Quark => ExtendIfRich(HotSpotFieldTypeEnum.Gravity) ?? In(LayerTypeEnum.QGP, "play 20"),
        Nucleon when IsMissing(Quark, SomeRounds) => Get(Quark),
        Nucleon => ExtendIfRich(HotSpotFieldTypeEnum.Magnetic) ?? Invest(LayerTypeEnum.QGP) ?? TendGluons(LayerTypeEnum.QGP, "gather Nucleon 12"),
        Electron => In(LayerTypeEnum.Atom, "play 20"),
        Tachyon => view.FindParticle(Tachyon) is null ? "" : "gather Tachyon 10; fly to singularity", // Other tachyons come only as gifts.
        Hydrogen or Helium when Wallet.ReturnResourceValue(Nucleon) < (Here == LayerTypeEnum.QGP ? SomeLoads : ALoad) =>
            Get(Nucleon), // The journey isn't worth it for a few nucleons.
        Hydrogen or Helium =>
            Invest(Output(LayerTypeEnum.QGP) < Output(LayerTypeEnum.Atom) ? LayerTypeEnum.QGP : LayerTypeEnum.Atom)
            ?? TendGluons(LayerTypeEnum.Atom, "gather Hydrogen 12; gather Helium 8"),
        _ when view.Get<BlueprintManager>().Blueprints.FirstOrDefault(blueprint => blueprint.Products.ContainsKey(resource)) is { } blueprint =>
            Make(blueprint),
        _ => new PlanetErrands(view, invests).BuildSource(resource) ?? new SpaceErrands(view, invests).TendStars(),
    };

    /// <summary>Improves the fields while the player has to wait.</summary>
    public string Improve()
    {
        var rich = new SupplyErrands(view, invests: true);
        return rich.Invest(LayerTypeEnum.QGP) ?? rich.Invest(LayerTypeEnum.Atom) ?? Get(Quark);
    }

    /// <summary>Whether the player has less than the price, of which at most one load counts.</summary>
    public bool IsMissing(ResourceTypeEnum resource, double price = ALoad) => Wallet.ReturnResourceValue(resource) < Math.Min(price, ALoad);

    /// <summary>Researches the recipe for which the player lacks the least.</summary>
    public string Research(Func<BlueprintSO, bool> isMeant)
    {
        var station = view.Get<ResearchStationManager>();
        if (station.InProduction is not null) return Improve();
        var next = Unknown.Where(isMeant).MinBy(blueprint =>
            station.CostOf(blueprint, 1).Sum(cost => Math.Max(0, cost.Value - Wallet.ReturnResourceValue(cost.Key))));
        return next is null ? "" : Bring(station.CostOf(next, 1), At(station, $"research {next.Type}"));
    }

    /// <summary>
    /// Researches a recipe that the player can pay: the one that the current mission needs, otherwise preferably one for the mixer. Returns null if the station
    /// is busy.
    /// </summary>
    public string? FindAffordableResearch()
    {
        var station = view.Get<ResearchStationManager>();
        if (!view.Get<StructureManager>().IsStructureBuilt(station.Structure) || station.InProduction is not null) return null;
        var asked = Unknown.FirstOrDefault(blueprint => blueprint.Products.ContainsKey(AskedResource));
        var next = asked ?? Unknown.OrderBy(static blueprint => blueprint.IsIsotope).FirstOrDefault(blueprint => Wallet.CheckIfPlayerHasRequiredResources(station.CostOf(blueprint, 1)));
        return next is not null && Wallet.CheckIfPlayerHasRequiredResources(station.CostOf(next, 1)) ? At(station, $"research {next.Type}") : null;
    }

    /// <summary>Builds a graviton or a string at a field. A string needs a field with a graviton, so that one may be built first.</summary>
    public string Automate(StructureTypeEnum structure, HotSpotFieldTypeEnum type, LayerTypeEnum layer = LayerTypeEnum.QGP)
    {
        if (Find(layer, type, field => Automation.CanBuild(structure, field)) is not { } field)
            return structure == StructureTypeEnum.Graviton ? "" : Automate(StructureTypeEnum.Graviton, type, layer);
        var state = structure == StructureTypeEnum.Graviton ? "free" : "tended";
        var (kind, panel) = type == HotSpotFieldTypeEnum.Magnetic ? ("gluon", "BillboardMagnetic") : ("gravity", "SimplifiedBillboardGravity");
        return Bring(Automation.GetPrice(structure, field), In(layer, $"fly to {state} {kind} field; press {panel}/OpenButton; press {structure}/Button"));
    }

    public string In(LayerTypeEnum layer, string script) =>
        Here == layer ? script : Here < layer ? "press NextLayerButton; wait 8" : "press PreviousLayerButton; wait 8";

    /// <summary>Upgrades the gluon field with the lowest production, or returns null if the player can't pay for it or has too few quarks for more.</summary>
    public string? UpgradeField(LayerTypeEnum layer) =>
        !UsesUpQuarks(layer) && FieldPlayWords.Tended(view, layer).FirstOrDefault() is { } humblest
        && view.Get<MagneticFieldUpgrades>().CanBuy(humblest, MagneticFieldsUpgradeTypeEnum.ProductionAmount)
            ? In(layer, "fly to humble gluon field; press BillboardMagnetic/UpgradeButton; press ProductionAmount/CreateButton")
            : null;

    /// <summary>Whether the resource should be kept for buildings.</summary>
    private bool IsScarce(ResourceTypeEnum resource) => Wallet.ReturnResourceValue(resource) < Plenty;

    /// <summary>Gathers the products of gluon fields or feeds them. If all fields work by themselves, the player saves quarks for upgrades.</summary>
    private string TendGluons(LayerTypeEnum layer, string gather)
    {
        const string Feed = "fly to hungry gluon field; press BillboardMagnetic/UnloadButton; ";
        var home = view.Load * 2 > view.Capacity ? "fly to singularity; " : ""; // A player who arrives with a full storage can't collect anything.
        if (Waits(FieldPlayWords.IsRipe)) return In(layer, $"{home}fly to ripe gluon field; {gather}");
        return Waits(FieldPlayWords.IsHungry) ? In(layer, Feed + Feed + Feed + "fly to singularity") : Get(Quark);

        bool Waits(Func<PlayView, HotSpotData, bool> isMeant) =>
            Find(layer, HotSpotFieldTypeEnum.Magnetic, field => IsNearby(field) && isMeant(view, field)) is not null;
    }

    /// <summary>Production of the gluon fields that have a graviton. It is compared between the layers, since atoms are made from nucleons.</summary>
    private int Output(LayerTypeEnum layer) => FieldPlayWords.Tended(view, layer).Sum(static field => field.ParticlesCapacity);

    private static bool IsNearby(HotSpotData field) => field.WorldPosition.Length() < Nearby;

    private HotSpotData? Find(LayerTypeEnum layer, HotSpotFieldTypeEnum type, Func<HotSpotData, bool> isMeant) =>
        FieldPlayWords.Nearest(view.Get<GenericFieldsManager>(), layer, type, isMeant);

    /// <summary>Makes gluon fields work by themselves, or saves for an upgrade. Returns null if there is nothing to buy soon.</summary>
    private string? Invest(LayerTypeEnum layer)
    {
        if (!invests) return null;
        if ((UpgradeField(layer) ?? Extend(layer, HotSpotFieldTypeEnum.Magnetic)) is { } errand) return errand;
        return FieldPlayWords.Tended(view, layer).FirstOrDefault() is { } humblest
            && view.Get<MagneticFieldUpgrades>().StateOf(humblest, MagneticFieldsUpgradeTypeEnum.ProductionAmount) is { CanAdvance: true, QuarkCost: var cost }
            && cost < view.Capacity * LoadsToSave && cost > Wallet.ReturnResourceValue(Quark) ? Get(Quark) : null; // Otherwise only tachyons are missing.
    }

    /// <summary>Strings cost hydrogen. With plenty of it, this saves the player from gathering quarks.</summary>
    private string? ExtendIfRich(HotSpotFieldTypeEnum type) => IsScarce(Hydrogen) ? null : Extend(LayerTypeEnum.QGP, type);

    /// <summary>
    /// Makes one more field work by itself, or returns null if the player can't pay for it. While the gluon fields leave few quarks, it is a gravity field.
    /// </summary>
    private string? Extend(LayerTypeEnum layer, HotSpotFieldTypeEnum type)
    {
        if (!Automation.IsUnlocked(StructureTypeEnum.ConveyorBelt)) return null;
        if (UsesUpQuarks(layer)) type = HotSpotFieldTypeEnum.Gravity;
        foreach (var structure in (ReadOnlySpan<StructureTypeEnum>)[StructureTypeEnum.ConveyorBelt, StructureTypeEnum.Graviton])
        {
            if (Find(layer, type, field => IsNearby(field) && Automation.CanBuild(structure, field)) is { } free
                && Wallet.CheckIfPlayerHasRequiredResources(Automation.GetPrice(structure, free)))
            {
                return Automate(structure, type, layer);
            }
        }

        return null;
    }

    /// <summary>Whether the gluon fields of the layer live on quarks and leave the player too few of them for upgrades.</summary>
    private bool UsesUpQuarks(LayerTypeEnum layer) => layer == LayerTypeEnum.QGP
        && view.Get<OfflineMediator>() is var rates
        && rates.EvaluateOfflineNetGlobal().GetValueOrDefault(Quark) < rates.EvaluateOfflineGrossGlobal().GetValueOrDefault(Quark) * PartOfQuarksToKeep;

    private string Make(BlueprintSO blueprint)
    {
        var machine = view.Get<Machines>()[blueprint.IsIsotope ? StructureTypeEnum.HadronColliderStructure : StructureTypeEnum.MixerStructure];
        if (!view.Get<StructureManager>().IsStructureBuilt(machine.Structure)) return "";
        if (!view.Get<BlueprintManager>().IsBlueprintUnlocked(blueprint.Type))
        {
            if (Wallet.ReturnResourceValue(SchrodingerCapsuleBlueprint) > 0) return OpenCapsule;
            return view.Get<StructureManager>().IsStructureBuilt(StructureTypeEnum.ResearchStationStructure)
                ? Research(other => other == blueprint)
                : At(machine, "wait 1"); // The guide helps the player there.
        }

        return machine.InProduction is not null ? Improve() : Bring(blueprint.CostOf(Portions), At(machine, $"choose {blueprint.Type}; press StartButton"));
    }

    private string At(BlueprintMachine machine, string script) =>
        In(view.Get<StructureSitesSO>().Sites[machine.Structure].LayerType, $"fly to {machine.Structure}; press OpenButton; wait 0.6; {script}");
}
