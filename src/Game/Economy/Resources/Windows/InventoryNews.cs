namespace Quenvell.UI;

/// <summary>
/// Makes the inventory open at what the player has just brought home, claimed, found or asked about. Resources with a balance in the HUD don't count, since the
/// player doesn't look for them there.
/// </summary>
internal sealed class InventoryNews(
    ResourcesMediator resources, HudBalances balances, DevicePreferences preferences, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<PlayerStorageUnloadSignal>(signal => Show(signal.Resources.Keys), lifetime);
        signalBus.Subscribe<UIFXPlayRewardSignal>(signal => Show(signal.Resources), lifetime);
        signalBus.Subscribe<UnlockResourceSignal>(signal => Show([signal.ResourceType]), lifetime);
        signalBus.Subscribe<BlueprintUnlockSignal>(() => Open(ResourceContainerWindow.BlueprintsTab), lifetime);
        signalBus.Subscribe<ResourceDetailsWindowSignal>(signal =>
        {
            if (signal.State) Show([signal.ResourceType]);
        }, lifetime);
    }

    private void Show(IEnumerable<ResourceTypeEnum> news)
    {
        int? latest = null;
        foreach (var resource in news) if (!balances.Shows(resource)) latest = ResourceContainerWindow.FindTab(resource, resources) ?? latest;
        if (latest is { } tab) Open(tab);
    }

    private void Open(int tab) => preferences.SetInt(ResourceContainerWindow.SelectedResourceWindowTab, tab);
}
