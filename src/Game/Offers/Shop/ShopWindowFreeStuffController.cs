namespace Quenvell.Game;

/// <summary>Gives away the products of the shop. Each one can be claimed again when its timer has ended. Missions and discoveries add more products.</summary>
public sealed class ShopWindowFreeStuffController(
    ShopOfferItemFreeSO offers, TimeManager timers, EconomyMediator economy, QuestMediator quests, ResourcesMediator wallet,
    SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    private const CompletedActionTypeEnum Timer = CompletedActionTypeEnum.FreeShopProduct;

    /// <summary>The products that the player has unlocked.</summary>
    public IEnumerable<ResourceTypeEnum> Products => offers.Resources.Keys.Where(IsUnlocked);

    /// <summary>Whether any product can be claimed.</summary>
    public bool IsAnyReady => Products.Any(IsReady);

    public static string TimerOf(ResourceTypeEnum product) => $"{product}_freeStuff";

    public void Initialize()
    {
        signalBus.Subscribe<MissionCompleteSignal>(TellWhetherAnyIsReady, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(signal => OnTimer(signal.Id), lifetime);
        signalBus.Subscribe<RegisterTimeSignal>(signal => OnTimer(signal.Id), lifetime);
    }

    public bool IsReady(ResourceTypeEnum product) => !timers.HasTimer(TimerOf(product), Timer);

    /// <summary>Amounts of matter grow with the player's level, those of currencies don't.</summary>
    public int GetProductValue(ResourceTypeEnum product)
    {
        var amount = offers.Resources.GetValueOrDefault(product);
        return product is ResourceTypeEnum.Tachyon or ResourceTypeEnum.Skipits ? amount : economy.ScaleReward(amount, MathUtils.CeilToNearest100);
    }

    public void Claim(ResourceTypeEnum product)
    {
        if (!IsUnlocked(product) || !IsReady(product)) return;
        signalBus.Fire(new BonusResourceSignal { ResourceType = product, Value = GetProductValue(product) });
        signalBus.Fire(new RegisterTimeSignal { UID = TimerOf(product), Id = Timer, Duration = offers.Timer.GetValueOrDefault(product) });
    }

    private bool IsUnlocked(ResourceTypeEnum product) => product switch
    {
        ResourceTypeEnum.Quark or ResourceTypeEnum.Skipits or ResourceTypeEnum.Tachyon => true,
        ResourceTypeEnum.Nucleon => quests.IsCompleted(MissionIDTypeEnum.Quest002Mission05),
        ResourceTypeEnum.Electron => quests.IsCompleted(MissionIDTypeEnum.Quest005Mission01),
        ResourceTypeEnum.Hydrogen => wallet.GetPlayerDiscoveredResources().Contains(product),
        _ => false,
    };

    private void OnTimer(CompletedActionTypeEnum kind)
    {
        if (kind == Timer) TellWhetherAnyIsReady();
    }

    private void TellWhetherAnyIsReady() => signalBus.Fire(new ShopWindowFreeResourcesCounterSignal { Show = IsAnyReady });
}
