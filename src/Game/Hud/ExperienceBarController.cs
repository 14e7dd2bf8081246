/*
 * Copies the player's level and experience ratio from ExperienceManager into a label and a ring.
 * Two signals trigger the copy, but nothing is read from them, so Show always displays the
 * manager's current state. Init has to run before the component is enabled.
 */
using System.Globalization;

namespace Quenvell.UI;

/// <summary>The player's level, in a ring that fills with experience.</summary>
public sealed class ExperienceBarController : SceneComponent
{
    [Content] private readonly RingGauge _fill = null!;
    [Content] private readonly Label _levelText = null!;

    private ExperienceManager _experienceManager = null!;
    private SignalBus _signalBus = null!;

    public void Init(ExperienceManager experienceManager, SignalBus signalBus) => (_experienceManager, _signalBus) = (experienceManager, signalBus);

    /// <summary>It may have been hidden while something changed.</summary>
    protected override void Enabled()
    {
        // Both subscriptions are bound to WhileEnabled, so each enabling has to make them anew.
        _signalBus.Subscribe<UpdateLevelProgressViewsSignal>(Show, WhileEnabled);
        _signalBus.Subscribe<LevelUpSignal>(Show, WhileEnabled);
        Show();
    }

    private void Show()
    {
        _fill.Value = _experienceManager.ExperienceRatio;
        _levelText.Text = _experienceManager.CurrentPlayerLevel.ToString(CultureInfo.InvariantCulture);
    }
}
