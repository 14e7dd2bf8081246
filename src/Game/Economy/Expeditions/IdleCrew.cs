namespace Quenvell.Game;

/// <summary>Reminds the player of the crew while it is at home.</summary>
public sealed class IdleCrew(ExpeditionManager expeditions, WishedIsotope wished, LockedFeaturesManager features)
{
    /// <summary>Returns null while the crew is under way or unknown to the player.</summary>
    public Promise? Announce()
    {
        if (expeditions.IsAnyExpeditionOngoing || !features.CheckIfFeatureIsUnlocked(UITypeEnum.ExpeditionsWindowButton)) return null;
        var (isotope, amount) = wished.Find().FirstOrDefault();
        var gain = amount > 0 ? $"A long expedition brings {ResourceTexts.Tell(isotope, amount)}" : "Ready for an expedition";
        return new Promise(PromiseKindEnum.Crew, "Your crew is at home", gain) { Reward = isotope, Amount = amount };
    }
}
