/*
 * Owns the health value, which others change by firing ChangePlayerHealthSignal. Each accepted
 * change is clamped, saved and announced to the views. Reaching 0 blocks input and buttons,
 * announces the death and sends the camera to the middle, and PlayerRespawnSignal lifts the block
 * and restores full health. Initialize loads the value before it subscribes, so no signal acts on
 * an unloaded state.
 */
namespace Quenvell.Game;

/// <summary>Keeps the player's health. At 0 the pilot is dead, and only a return changes the health.</summary>
public sealed class PlayerHealthManager(
    SignalBus signalBus, Lifetime lifetime, PlayerManager player, UpgradesManager upgrades, CameraModel camera, PlayerHolds holds,
    SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.PlayerHealthManager), IInitializable
{
    private const int ResourcesForOneHealth = 2;
    private const float SecondsToTheMiddle = 0.75f;

    [SaveField] private int _currentPlayerHealth;
    /// <summary>
    /// The block on input and buttons, kept from death so that the return can end it.
    /// </summary>
    private Lifetime? _death;

    public int CurrentPlayerHealth => _currentPlayerHealth;

    public int MaxPlayerHealth => (int)upgrades.GetUpgradeValue(UpgradeTypeEnum.PlayerHealth);

    /// <summary>Share of the maximum health, from 0 to 1.</summary>
    public float Ratio => (float)_currentPlayerHealth / MaxPlayerHealth;

    public bool IsFullHealth => _currentPlayerHealth >= MaxPlayerHealth;

    public bool IsDead => _currentPlayerHealth < 1;

    public void Initialize()
    {
        // The maximum at upgrade level 0 serves as the starting value, set before LoadFields so
        // that loading can replace it.
        _currentPlayerHealth = (int)upgrades.Levels(UpgradeTypeEnum.PlayerHealth).ValueAt(0);
        LoadFields();
        // In a damaged save the health can disagree with the saved life. The player could then never return.
        _currentPlayerHealth = player.IsPlayerAlive ? Math.Max(1, _currentPlayerHealth) : 0;
        // A pilot who is already dead at the start needs the block again, but not a second death
        // signal or camera move.
        if (IsDead) Hold();
        signalBus.Subscribe<ChangePlayerHealthSignal>(OnChange, lifetime);
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        signalBus.Subscribe<UpgradeElementItemSignal>(OnUpgrade, lifetime);
        signalBus.Subscribe<PlayerRespawnSignal>(OnRespawn, lifetime);
    }

    /// <summary>Calculates how much these resources can heal and how many of them that takes. Only missing health is healed.</summary>
    public (int Health, int Cost) CalculateHealing(int resources)
    {
        // With 90 of 100 health, 25 resources could heal 12, but only 10 are missing, so the cost
        // is 20. With 7 resources it is 3 health for 6, and the odd one isn't charged.
        var health = Math.Min(resources / ResourcesForOneHealth, MaxPlayerHealth - _currentPlayerHealth);
        return (health, health * ResourcesForOneHealth);
    }

    private void OnChange(ChangePlayerHealthSignal signal)
    {
        // Healing can't revive the pilot, and further damage can't make him die twice.
        if (IsDead) return;
        _currentPlayerHealth = Math.Clamp(_currentPlayerHealth + signal.HealthValue, 0, MaxPlayerHealth);
        if (IsDead) Die();
        Report();
    }

    private void Die()
    {
        Hold();
        signalBus.Fire<PlayerDeadSignal>();
        // Follows the death signal, on which FaintedPilot reads the camera centre to keep the
        // pilot's offset from it.
        camera.InvokeSetCameraPosition(Vector3.Zero, SecondsToTheMiddle);
    }

    private void Hold() => _death = holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons);

    private void OnRespawn()
    {
        _death?.End();
        _currentPlayerHealth = MaxPlayerHealth;
        Report();
    }

    private void Report()
    {
        SaveFields(forceImmediateWrite: false);
        ShowRatio();
    }

    private void ShowRatio() => signalBus.Fire(new UpdateHealthPlayerViewsSignal { Ratio = Ratio });

    private void OnUpgrade(UpgradeElementItemSignal signal)
    {
        // An upgrade raises only the maximum: 80 of 100 becomes 80 of 120. The share changes, but
        // there is no new health to save.
        if (signal.UpgradeType == UpgradeTypeEnum.PlayerHealth) ShowRatio();
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != GameEntityTypeEnum.HealingStructure) return;
        signalBus.Fire(new ChangeHealingStructureAnimationTypeSignal
        {
            NewAnimationType = signal.HasEntered
                ? HealingStructureBakedAnimationFrameTypeEnum.CloseToOpenTransition
                : HealingStructureBakedAnimationFrameTypeEnum.OpenToCloseTransition,
        });
    }
}
