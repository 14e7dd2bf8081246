namespace Quenvell.Game;

/// <summary>Redeems promo codes. Each code is a document outside the game that is removed when it is redeemed, so it pays only once.</summary>
public sealed class PromoCodes(ICloudDocuments documents, SaveManager saveManager, SignalBus signalBus, ILogger<PromoCodes> logger)
{
    private const string Collection = "promo_codes";
    private const int MostLetters = 32;

    /// <summary>Returns false if there is no such code. Throws if the code can't be checked now.</summary>
    public async Task<bool> Redeem(string text)
    {
        var code = text.Trim().ToUpperInvariant();
        if (code.Length is 0 or > MostLetters || !code.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter == '-')) return false;
        if (await documents.Take<PromoCodeJsonObject>(Collection, code) is not { } document) return false;
        PayResources(document.PromoCodeRewards?.Resources);
        PayResources(document.PromoCodeRewards?.Currencies);
        Pay<EquipmentTypeEnum>(document.PromoCodeRewards?.Items, (equipment, seconds) => signalBus.Fire(new PlayerEquipmentOperationSignal
        {
            PlayerEquipmentOperationType = PlayerEquipmentOperationTypeEnum.Grant, EquipmentType = equipment, GrantTime = seconds,
        }));
        saveManager.SaveNow(); // The code no longer exists, so a crash must not lose what it has paid.
        return true;
    }

    private void PayResources(Dictionary<string, double>? rewards) =>
        Pay<ResourceTypeEnum>(rewards, (resource, amount) => signalBus.Fire(ResourceSignal.Add(resource, amount)));

    private void Pay<T>(Dictionary<string, double>? rewards, Action<T, double> pay) where T : struct, Enum
    {
        foreach (var (name, amount) in rewards ?? [])
        {
            if (Enum.IsDefined(typeof(T), name) && amount is > 0 and <= int.MaxValue) pay(Enum.Parse<T>(name), amount);
            else logger.LogError("The code pays {Amount} of {Name}, which is no {Type}.", amount, name, typeof(T).Name);
        }
    }
}
