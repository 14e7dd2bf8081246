namespace Quenvell.Game;

/// <summary>Every feature of the game, in the order in which they are built, started and ticked, and hear signals.</summary>
internal static class Features
{
    public static IReadOnlyList<object> All { get; } =
    [
        new TimeInstaller(),
        new FirebaseInstaller(),
        new ApplicationInstaller(),
        new IntroInstaller(),
        new ScenarioInstaller(),
        new LayersInstaller(),
        new TileInstaller(),
        new GameEntityInstaller(),
        new CameraInstaller(),
        new InputInstaller(),
        new WindowsInstaller(),
        new InGameUIInstaller(),
        new WormholeInstaller(),
        new BillboardsInstaller(),
        new UIEffectsInstaller(),
        new AudioInstaller(),
        new GameSettingsInstaller(),
        new PlayerInstaller(),
        new PlayerStorageInstaller(),
        new PlayerHealthInstaller(),
        new PlayerEquipmentInstaller(),
        new ResourcesInstaller(),
        new ExperienceInstaller(),
        new UpgradesInstaller(),
        new LockedFeaturesInstaller(),
        new PlayableAreaInstaller(),
        new SingularityInstaller(),
        new QuestInstaller(),
        new TutorialInstaller(),
    ];
}
