namespace Quenvell.Game;

/// <summary>Every feature of the game, in the order in which they are built, started and ticked, and hear signals.</summary>
internal static class Features
{
    public static IReadOnlyList<object> All { get; } =
    [
        new SaveInstaller(), // Built first and so ended last: it writes what the others still save at their end.
        new TimeInstaller(), // Before all who listen to timers, so that they find the timer that was just registered.

        // Services, the way into the game, and what every feature stands on.
        new FirebaseInstaller(),
        new CloudDocumentsInstaller(),
        new ConnectivityInstaller(),
        new ApplicationInstaller(),
        new IntroInstaller(),
        new ScenarioInstaller(),
        new LayersInstaller(),
        new GroundInstaller(),
        new TileInstaller(),
        new ParticlesInstaller(),
        new EntityAnimationsInstaller(),
        new GameEntityInstaller(),
        new PickingInstaller(),
        new CameraInstaller(),
        new InputInstaller(),
        new AssetsInstaller(),
        new WindowsInstaller(),
        new InGameUIInstaller(),
        new WormholeInstaller(),
        new BillboardsInstaller(),
        new UIEffectsInstaller(),
        new AudioInstaller(),
        new GameSettingsInstaller(),
        new DebugInstaller(),

        // The player.
        new PlayerInstaller(),
        new PlayerStorageInstaller(),
        new PlayerHealthInstaller(), // Before the stars: it forgets the old view's dangers, they name those of the new one.
        new PlayerEquipmentInstaller(),
        new ResourcesInstaller(),
        new BoostersInstaller(),
        new ExperienceInstaller(),
        new EconomyInstaller(),
        new UpgradesInstaller(),
        new LockedFeaturesInstaller(),
        new PlayableAreaInstaller(),

        // What is built and found in the world.
        new SingularityInstaller(),
        new StructureInstaller(),
        new PlacementInstaller(),
        new HotSpotsInstaller(), // Before fields and gravitons: they start from its records.
        new GravitonInstaller(),
        new ConveyorInstaller(),
        new GravityFieldsInstaller(),
        new MagneticFieldsInstaller(),
        new BlackHoleInstaller(),
        new StarburstRegionInstaller(),
        new StarInstaller(),
        new GalaxyInstaller(),
        new SolarSystemInstaller(),
        new GalaxySectorInstaller(), // After the solar systems: it shows those that were just added.
        new SpaceInstaller(), // After black holes and stars: it shows what they have just changed.
        new PlanetInstaller(),
        new CivilizationInstaller(),
        new HealingStructureInstaller(),
        new BlueprintInstaller(),
        new MachineInstaller(),
        new HadronColliderInstaller(),
        new MixerInstaller(),
        new ResearchStationInstaller(),
        new ProductionInstaller(),
        new GameProgressInstaller(),
        new PhysicsTableInstaller(),

        // Goals, games and offers.
        new UICharacterConversationInstaller(), // Before the lessons: a talk gives the input back before they go on.
        new DialogueInstaller(),
        new QuestInstaller(), // After the world: it counts what the others have noted.
        new TutorialInstaller(),
        new EndingInstaller(),
        new GuideChatInstaller(),
        new TaskInstaller(), // Before the expeditions: it counts a claim while there still is something to claim.
        new ExpeditionInstaller(),
        new StatsInstaller(),
        new PushNotificationInstaller(), // After the quests, and before who has something to remind of.
        new AutomationInstaller(),
        new OfflineInstaller(),
        new OffscreenInstaller(),
        new EquationInstaller(),
        new EntropyInstaller(),
        new CompendiumInstaller(),
        new MemoryGameInstaller(),
        new SchrodingerCapsuleInstaller(),
        new ShopInstaller(),
        new LevelPassInstaller(),
        new MailboxInstaller(),
        new PromoCodeInstaller(),
        new AdInstaller(),
        new RandomGiftsInstaller(),
        new WatchAdsEventInstaller(),
        new DailyRewardsInstaller(),
        new GameServicesInstaller(),
        new InAppReviewInstaller(),
        new AnimationInstaller(),
    ];
}
