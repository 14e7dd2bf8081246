namespace Quenvell.Game;

/// <summary>What others may ask about the player's health. Until somebody answers he is in full health.</summary>
public sealed class PlayerHealthMediator(UpgradesManager upgrades)
{
    public Func<int>? CurrentHealthRequested { get; set; }

    public int MaxPlayerHealth => (int)upgrades.GetUpgradeValue(UpgradeTypeEnum.PlayerHealth);

    public int CurrentPlayerHealth => CurrentHealthRequested?.Invoke() ?? MaxPlayerHealth;
}
