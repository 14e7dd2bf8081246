/*
 * Records finds and claims in saved dictionaries and answers what is owned, claimed or still
 * waiting. Initialize loads the saved state and subscribes to the signals; from then on the
 * handlers make the changes. Each handler goes through Note, which saves only when an entry is
 * new. Particles are found and claimed as whole groups, so their handlers first mark the members
 * with NoteAll and then note the group. The current table is kept here too, but is not saved.
 */
namespace Quenvell.Game;

/// <summary>
/// Keeps which elements, isotopes and particles the player has found and claimed. Rewards for particles are paid here, those for elements and isotopes by the
/// sender of the claim.
/// </summary>
public sealed class PhysicsTableManager(
    SaveManager saveManager, Configurations configurations, BosonsConfigurationSO bosons, ResourcesMediator wallet, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.PhysicsTableManager), IInitializable
{
    /// <summary>
    /// Paid for a category outside the four that GetResourceValueByBoson names.
    /// </summary>
    private const int RewardWithoutParticle = 100;

    /// <summary>Read when the player first opens the atlas, since there are thousands of isotopes.</summary>
    private readonly Lazy<IsotopesDetailsSO> _isotopeConfiguration = new(() =>
        configurations.Read<IsotopesDetailsSO>("PhysicsTables/IsotopesDetailsSO"));

    // The dictionaries keep the order of the finds and claims.
    [SaveField] private Dictionary<IsotopeTypeEnum, bool> _unlockedIsotopes = [];
    [SaveField] private Dictionary<BosonTypeEnum, bool> _unlockedBosons = [];
    /// <summary>
    /// Groups are kept apart from their particles because claims are made by group, while the
    /// particle dictionaries answer questions about a single one.
    /// </summary>
    [SaveField] private Dictionary<BosonCategoryEnum, bool> _unlockedBosonsGroup = [];
    [SaveField] private Dictionary<ResourceTypeEnum, bool> _unlockedResources = [];
    [SaveField] private Dictionary<IsotopeTypeEnum, bool> _claimedIsotopes = [];
    [SaveField] private Dictionary<BosonCategoryEnum, bool> _claimedBosonGroup = [];
    [SaveField] private Dictionary<BosonTypeEnum, bool> _claimedBosons = [];
    [SaveField] private Dictionary<ResourceTypeEnum, bool> _claimedResources = [];

    /// <summary>
    /// Has no SaveField, so it starts as None in each run.
    /// </summary>
    private PhysicsTableTypeEnum _currentTableType;

    /// <summary>
    /// The first access reads the configuration, or waits if ReadAhead is already reading it.
    /// </summary>
    public IsotopesDetailsSO IsotopeConfiguration => _isotopeConfiguration.Value;

    public BosonsConfigurationSO BosonConfiguration => bosons;

    /// <summary>
    /// A live view and not a copy. Adding a claim while someone enumerates it makes the enumeration
    /// throw, so copy it before claiming in a loop.
    /// </summary>
    public IReadOnlyDictionary<ResourceTypeEnum, bool> ClaimedResources => _claimedResources;

    public IReadOnlyDictionary<IsotopeTypeEnum, bool> UnlockedIsotopes => _unlockedIsotopes;

    public IReadOnlyDictionary<IsotopeTypeEnum, bool> ClaimedIsotopes => _claimedIsotopes;

    /// <summary>The table that is shown, or None.</summary>
    public PhysicsTableTypeEnum GetPhysicsTable => _currentTableType;

    public void Initialize()
    {
        // Loading comes before subscribing, so that a signal adds to the saved finds.
        LoadFields();
        signalBus.Subscribe<UnlockResourceSignal>(OnUnlockResource, lifetime);
        signalBus.Subscribe<UnlockBosonSignal>(OnUnlockBoson, lifetime);
        signalBus.Subscribe<UnlockIsotopeSignal>(OnUnlockIsotope, lifetime);
        signalBus.Subscribe<ClaimResourceRewardsSignal>(OnClaimResource, lifetime);
        signalBus.Subscribe<ClaimIsotopeRewardsSignal>(OnClaimIsotope, lifetime);
        signalBus.Subscribe<ClaimBosonRewardsSignal>(OnClaimBoson, lifetime);
        signalBus.Subscribe<PhysicsTableSceneSignal>(OnPhysicsTableScene, lifetime);
    }

    /// <summary>
    /// In these checks the presence of the key counts and the stored bool is ignored.
    /// </summary>
    public bool PlayerOwnsResource(ResourceTypeEnum resource) => _unlockedResources.ContainsKey(resource);

    public bool PlayerOwnsIsotope(IsotopeTypeEnum isotope) => _unlockedIsotopes.ContainsKey(isotope);

    public bool PlayerOwnsBoson(BosonTypeEnum boson) => _unlockedBosons.ContainsKey(boson);

    public bool PlayerClaimedResource(ResourceTypeEnum resource) => _claimedResources.ContainsKey(resource);

    public bool PlayerClaimedIsotope(IsotopeTypeEnum isotope) => _claimedIsotopes.ContainsKey(isotope);

    public bool PlayerClaimedBoson(BosonTypeEnum boson) => _claimedBosons.ContainsKey(boson);

    public bool PlayerCanClaimResource(ResourceTypeEnum resource) => PlayerOwnsResource(resource) && !PlayerClaimedResource(resource);

    public bool PlayerCanClaimIsotope(IsotopeTypeEnum isotope) => PlayerOwnsIsotope(isotope) && !PlayerClaimedIsotope(isotope);

    public bool PlayerCanClaimBosonGroup(BosonCategoryEnum category) => _unlockedBosonsGroup.ContainsKey(category) && !_claimedBosonGroup.ContainsKey(category);

    /// <summary>Whether the player has ever had this resource, even if nothing is left of it.</summary>
    public bool WasFound(ResourceTypeEnum resource) => ResourceDiscovery.IsotopeOf(resource) is { } isotope
        ? PlayerOwnsIsotope(isotope)
        : wallet.GetPlayerDiscoveredResources().Contains(resource);

    /// <summary>Reads the isotopes in the background, so that they are ready when the player chooses a table.</summary>
    public void ReadAhead()
    {
        // Lazy lets one thread run the read and others wait for it. A second call during the read
        // therefore starts another task, but not another read.
        if (!_isotopeConfiguration.IsValueCreated) _ = Task.Run(() => _isotopeConfiguration.Value);
    }

    /// <summary>
    /// The last case also answers for None, which gives the result of the particle groups.
    /// </summary>
    public bool HasClaims(PhysicsTableTypeEnum table) => table switch
    {
        PhysicsTableTypeEnum.MendeleevTable => HasNew(_unlockedResources, _claimedResources),
        PhysicsTableTypeEnum.IsotopeTable => HasNew(_unlockedIsotopes, _claimedIsotopes),
        _ => HasNew(_unlockedBosonsGroup, _claimedBosonGroup),
    };

    /// <summary>The reward for a group, which is that of one of its particles.</summary>
    public int GetResourceValueByBoson(BosonCategoryEnum category) => category switch
    {
        BosonCategoryEnum.Quark => BosonConfiguration.Resources[BosonTypeEnum.Bottom].Reward,
        BosonCategoryEnum.Lepton => BosonConfiguration.Resources[BosonTypeEnum.Electron].Reward,
        BosonCategoryEnum.GaugeBoson => BosonConfiguration.Resources[BosonTypeEnum.Gluon].Reward,
        BosonCategoryEnum.ScalarBoson => BosonConfiguration.Resources[BosonTypeEnum.Higgs].Reward,
        _ => RewardWithoutParticle,
    };

    /// <summary>Called at each change of the wallet, so it allocates nothing.</summary>
    private static bool HasNew<T>(Dictionary<T, bool> unlocked, Dictionary<T, bool> claimed) where T : notnull
    {
        // Compares keys, not counts: with A and B unlocked and only A claimed, it returns true at
        // B. It walks through all entries only when nothing waits.
        foreach (var (find, _) in unlocked) if (!claimed.ContainsKey(find)) return true;
        return false;
    }

    /// <summary>
    /// State isn't read. A signal that leaves Table unset carries None, its default, and so clears
    /// the current table.
    /// </summary>
    private void OnPhysicsTableScene(PhysicsTableSceneSignal signal) => _currentTableType = signal.Table;

    private void OnUnlockResource(UnlockResourceSignal signal)
    {
        // Unknown resources give null here, which is unequal to Elements, so they are ignored like
        // resources of other groups.
        if (wallet.GetResourceDetails(signal.ResourceType)?.ResourceGroupType == ResourceGroupTypeEnum.Elements)
            Note(_unlockedResources, signal.ResourceType);
    }

    /// <summary>Finding one particle unlocks its whole group.</summary>
    private void OnUnlockBoson(UnlockBosonSignal signal)
    {
        if (PlayerOwnsBoson(signal.BosonType)) return;
        // Throws if the particle has no entry in the configuration.
        var category = BosonConfiguration.Resources[signal.BosonType].Category;
        // The particles must be marked before the group is noted, because NoteAll doesn't save and
        // Note does when the group is new.
        NoteAll(_unlockedBosons, category);
        Note(_unlockedBosonsGroup, category);
    }

    /// <summary>
    /// Doesn't look into the configuration, so that finding an isotope doesn't force the deferred
    /// read. The check follows with the claim.
    /// </summary>
    private void OnUnlockIsotope(UnlockIsotopeSignal signal) => Note(_unlockedIsotopes, signal.IsotopeType);

    private void OnClaimResource(ClaimResourceRewardsSignal signal)
    {
        if (wallet.GetResourceDetails(signal.ResourceType) is not null) Note(_claimedResources, signal.ResourceType);
    }

    private void OnClaimIsotope(ClaimIsotopeRewardsSignal signal)
    {
        if (IsotopeConfiguration.Resources.ContainsKey(signal.IsotopeType)) Note(_claimedIsotopes, signal.IsotopeType);
    }

    private void OnClaimBoson(ClaimBosonRewardsSignal signal)
    {
        // BosonType holds a category here. This check keeps a repeated signal from paying the
        // group twice.
        if (_claimedBosonGroup.ContainsKey(signal.BosonType)) return;
        NoteAll(_claimedBosons, signal.BosonType);
        Note(_claimedBosonGroup, signal.BosonType);
        // Fired after the claim is noted, so that whoever reacts to the payment already sees the
        // group as claimed. For Lepton this adds the Reward of the Electron entry in electrons;
        // the other groups are paid in quarks.
        signalBus.Fire(ResourceSignal.Add(BosonUtils.GetResourceTypeByBoson(signal.BosonType), GetResourceValueByBoson(signal.BosonType)));
    }

    private void NoteAll(Dictionary<BosonTypeEnum, bool> finds, BosonCategoryEnum category)
    {
        // Setting by index makes it harmless to mark a particle again. Nothing is saved here, so
        // the caller has to follow with Note.
        foreach (var (boson, details) in BosonConfiguration.Resources)
        {
            if (details.Category == category) finds[boson] = true;
        }
    }

    private void Note<T>(Dictionary<T, bool> finds, T find) where T : notnull
    {
        // TryAdd returns false for a known find, so repeated signals neither save again nor change
        // the order.
        if (finds.TryAdd(find, true)) SaveFields(forceImmediateWrite: false);
    }
}
