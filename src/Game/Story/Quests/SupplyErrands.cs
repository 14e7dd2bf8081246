/*
 * Turns a wish for a resource, a recipe or a string into the script of the next step towards it,
 * judged by the game's state at that moment. Bring checks a price and hands the first shortfall to
 * Get, which picks a way to earn it and may first turn to Invest or Make. What has to come first
 * replaces the wished script instead of preceding it, so the wish is reached by asking again after
 * a script has run. In does the same for layers. An empty script means that nothing is left to do.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Game;

/// <summary>How a player gets what something costs, as steps of a script.</summary>
/// <param name="view">What he sees.</param>
/// <param name="invests">He first buys what works for him.</param>
internal sealed class SupplyErrands(PlayView view, bool invests)
{
    public const string OpenCapsule = $"press CapsuleButton; wait 1; {Knock}; {Knock}; {Knock}; wait 1; press ReturnButton; wait 1";

    private const string Knock = "press BackgroundButton; wait 0.4";
    /// <summary>
    /// Caps the threshold in IsMissing: a price of 300 counts as missing only below 100, one of 45
    /// below 45.
    /// </summary>
    private const double ALoad = 100;
    private const double Plenty = 500;
    private const double SecondsForGift = 25;
    private const int Portions = 10;
    private const double SomeRounds = 45;
    /// <summary>
    /// Measured from the origin of the world, not from the player.
    /// </summary>
    private const float Nearby = 250;
    private const int LoadsToSave = 8;

    /// <summary>Where the game gives something away.</summary>
    private static readonly string[] Gifts =
    [
        "press MenuButton; wait 0.6; press DailyRewardsButton", "press MenuButton; wait 0.6; press LevelPassButton", "press MenuButton; wait 0.6; press DailyTasksButton",
        "press ShopButton",
    ];

    private ResourcesMediator Wallet => view.Get<ResourcesMediator>();

    private FieldAutomation Automation => view.Get<FieldAutomation>();

    /// <summary>Gets what is missing of the price, or goes on if nothing is.</summary>
    public string Bring(IEnumerable<KeyValuePair<ResourceTypeEnum, int>> price, string then) => Bring(CollectionUtils.ToAmounts(price), then);

    public string Bring(Dictionary<ResourceTypeEnum, double> price, string then)
    {
        // If nothing is short, FirstOrDefault yields a pair with the default key, so None has to
        // be the enum's zero value. A balance equal to the cost is enough.
        var missing = price.FirstOrDefault(cost => Wallet.ReturnResourceValue(cost.Key) < cost.Value).Key;
        return missing == None ? then : Get(missing);
    }

    /// <summary>
    /// The order of the arms matters: the guarded Nucleon arm has to precede the plain one, and the
    /// blueprint arm takes only what no arm above names. Tachyon moves on to another gift every 25
    /// seconds: at 60 seconds, 60 / 25 is cut to 2, the daily tasks.
    /// </summary>
    public string Get(ResourceTypeEnum resource) => resource switch
    {
        Quark => In(LayerTypeEnum.QGP, "play 20"),
        Nucleon when IsMissing(Quark, SomeRounds) => Get(Quark),
        Nucleon => Invest(LayerTypeEnum.QGP) ?? In(LayerTypeEnum.QGP, FeedGluons("gather Nucleon 12")),
        Electron => In(LayerTypeEnum.Atom, "play 20"),
        Tachyon => Gifts[(int)(view.Get<GameTime>().Elapsed / SecondsForGift) % Gifts.Length] + "; wait 0.8; take; wait 1",
        Hydrogen or Helium => IsMissing(Nucleon) ? Get(Nucleon) : Invest(LayerTypeEnum.Atom) ?? In(LayerTypeEnum.Atom, FeedGluons("gather Hydrogen 12; gather Helium 8")),
        _ when view.Get<BlueprintManager>().Blueprints.FirstOrDefault(blueprint => blueprint.Products.ContainsKey(resource)) is { } blueprint => Make(blueprint),
        _ => new SpaceErrands(view, invests).TendStars(),
    };

    /// <summary>He has less than a load, or than it costs.</summary>
    public bool IsMissing(ResourceTypeEnum resource, double price = ALoad) => Wallet.ReturnResourceValue(resource) < Math.Min(price, ALoad);

    /// <summary>He rather keeps it for what he is about to build.</summary>
    public bool IsScarce(ResourceTypeEnum resource) => Wallet.ReturnResourceValue(resource) < Plenty;

    /// <summary>Finds out the recipe that costs him least.</summary>
    public string Research(Func<BlueprintSO, bool> isMeant)
    {
        var (station, blueprints) = (view.Get<ResearchStationManager>(), view.Get<BlueprintManager>());
        // While the station is busy, the time goes into quarks.
        if (station.InProduction is not null) return Get(Quark);
        // Compares what is still missing, not the full price: a recipe for 300 with 280 in the
        // wallet lacks 20 and beats one for 50 with nothing there.
        var next = blueprints.Blueprints.Where(isMeant).Where(blueprint => !blueprints.IsBlueprintUnlocked(blueprint.Type))
            .MinBy(blueprint => station.CostOf(blueprint, 1).Sum(cost => Math.Max(0, cost.Value - Wallet.ReturnResourceValue(cost.Key))));
        return next is null ? "" : Bring(station.CostOf(next, 1), At(station, $"research {next.Type}"));
    }

    /// <summary>A string needs a field that has a graviton.</summary>
    public string Automate(StructureTypeEnum structure, HotSpotFieldTypeEnum type, LayerTypeEnum layer = LayerTypeEnum.QGP)
    {
        // Without a field for the structure it tries a graviton instead. If that finds no field
        // either, the empty script ends the recursion after one round.
        if (Find(layer, type, field => Automation.CanBuild(structure, field)) is not { } field)
            return structure == StructureTypeEnum.Graviton ? "" : Automate(StructureTypeEnum.Graviton, type, layer);
        var (state, kind) = (structure == StructureTypeEnum.Graviton ? "free" : "tended", type == HotSpotFieldTypeEnum.Magnetic ? "gluon" : "gravity");
        return Bring(Automation.GetPrice(structure, field), In(layer, $"fly to {state} {kind} field; press OpenButton; press {structure}/Button"));
    }

    public string In(LayerTypeEnum layer, string script)
    {
        // Relies on the enum's values following the order of the layers. One call moves by one
        // layer and drops the script, which comes back once he is there.
        var here = view.Get<GameECSViewsManager>().CurrentLayerType;
        return here == layer ? script : here < layer ? "press NextLayerButton; wait 8" : "press PreviousLayerButton; wait 8";
    }

    /// <summary>Whoever comes with a full load can take nothing along.</summary>
    private static string FeedGluons(string gather)
    {
        // Ends with a separator, so that the rounds can be strung together.
        var round = $"fly to idle gluon field; {gather}; fly to idle gluon field; press UnloadButton; ";
        return $"fly to singularity; {round}{round}{round}fly to singularity";
    }

    private HotSpotData? Find(LayerTypeEnum layer, HotSpotFieldTypeEnum type, Func<HotSpotData, bool> isMeant) =>
        FieldPlayWords.Nearest(view.Get<GenericFieldsManager>(), layer, type, isMeant);

    /// <summary>Lets gluon fields work for him, as soon as he can pay it.</summary>
    private string? Invest(LayerTypeEnum layer)
    {
        // Null tells Get that there is nothing to invest in, and it goes on to gathering.
        if (!invests) return null;
        if (Automation.IsUnlocked(StructureTypeEnum.ConveyorBelt))
        {
            // The belt is tried before the graviton, and only what the wallet covers right now
            // counts.
            foreach (var structure in (ReadOnlySpan<StructureTypeEnum>)[StructureTypeEnum.ConveyorBelt, StructureTypeEnum.Graviton])
            {
                if (Find(layer, HotSpotFieldTypeEnum.Magnetic, field => field.WorldPosition.Length() < Nearby && Automation.CanBuild(structure, field)) is { } free
                    && Wallet.CheckIfPlayerHasRequiredResources(Automation.GetPrice(structure, free)))
                {
                    return Automate(structure, HotSpotFieldTypeEnum.Magnetic, layer);
                }
            }
        }

        if (FieldPlayWords.Humblest(view, layer) is not { } field) return null;
        var (gluons, upgrade) = (view.Get<MagneticFieldsManager>(), MagneticFieldsUpgradeTypeEnum.ProductionAmount);
        if (gluons.CanBuy(field, upgrade)) return In(layer, "fly to humble gluon field; press UpgradeButton; press ProductionAmount/CreateButton");
        var level = view.Get<GenericFieldsManager>().GetMagneticFieldDataByGUID(field.OwnerUID)!.Level(upgrade);
        // Saves quarks only for an upgrade within reach: with a capacity of 100 the cost has to be
        // below 800. Otherwise null lets him gather instead of saving endlessly.
        return gluons.Levels(upgrade).CanAdvance(level) && gluons.QuarkCost(field, upgrade, level) < view.Capacity * LoadsToSave ? Get(Quark) : null;
    }

    /// <summary>
    /// A locked recipe comes first, from a capsule if he has one, else by research. Ingredients
    /// that are products themselves lead back here through Bring and Get, so recipes must not need
    /// each other in a circle.
    /// </summary>
    private string Make(BlueprintSO blueprint)
    {
        if (!view.Get<BlueprintManager>().IsBlueprintUnlocked(blueprint.Type))
            return Wallet.ReturnResourceValue(SchrodingerCapsuleBlueprint) > 0 ? OpenCapsule : Research(other => other == blueprint);
        var machine = view.Get<Machines>()[blueprint.IsIsotope ? StructureTypeEnum.HadronColliderStructure : StructureTypeEnum.MixerStructure];
        return machine.InProduction is not null ? Get(Quark) : Bring(blueprint.CostOf(Portions), At(machine, $"choose {blueprint.Type}; press StartButton"));
    }

    /// <summary>
    /// The site decides the layer, so the machine is opened only once he is on it.
    /// </summary>
    private string At(BlueprintMachine machine, string script) =>
        In(view.Get<StructureSitesSO>().Sites[machine.Structure].LayerType, $"fly to {machine.Structure}; press OpenButton; wait 0.6; {script}");
}
