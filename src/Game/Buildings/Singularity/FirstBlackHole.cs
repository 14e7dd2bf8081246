/*
 * Shows the buttons and the note for the black hole at the origin. Enabled chooses the button by
 * the hole's state, and Refresh updates the button's style and the note, then and on each
 * UpdateResourceViewsSignal. Data searches the saved black holes at each access, so no copy has to
 * be kept up to date here.
 */
namespace Quenvell.UI;

/// <summary>The part of the singularity's billboard about the first black hole, which stands there in space: how it grows and what it makes.</summary>
public sealed class FirstBlackHole : SceneComponent
{
    [Content] private readonly Button _blackHoleUpgradesButton = null!;
    [Content] private readonly Widget _growthMark = null!;
    [Content] private readonly Label _growthNote = null!;
    [Content] private readonly Button _starburstWindowButton = null!;

    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly BlackHoleUpgrades _growth = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>Null outside space, and before there is a black hole.</summary>
    public BlackHoleData? Data => _views.IsInSpace
        ? _blackHoles.GetDataFromSave().Find(static found => found.WorldPosition == Vector3.Zero)
        : null;

    protected override void Created()
    {
        _blackHoleUpgradesButton.Clicked += () => _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.UpgradeBlackHoleWindow));
        _starburstWindowButton.Clicked += () => _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.StarburstProductionWindow));
    }

    protected override void Enabled()
    {
        var blackHole = Data;
        // States are compared by their order in the enum: those before CentralBlackHole get the
        // upgrades, that one gets the starburst window. Null matches neither pattern and hides
        // both buttons.
        _blackHoleUpgradesButton.Active = blackHole is { BlackHoleState: < BlackHoleStateEnum.CentralBlackHole };
        _starburstWindowButton.Active = blackHole is { BlackHoleState: BlackHoleStateEnum.CentralBlackHole };
        // Refresh returns early without a black hole, so the note must be hidden here. Otherwise
        // Refresh decides again.
        _growthNote.Active = blackHole is not null;
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    protected override void Updated() => _growthMark.Active = _way.LeadsTo(Vector3.Zero); // The mission leads to the black hole itself.

    private void Refresh()
    {
        if (Data is not { } blackHole) return;
        var canGrow = _growth.CanGrow(blackHole);
        // Whether the hole can grow now affects only the style here. The button stays visible.
        _styles.Advise(_blackHoleUpgradesButton, canGrow, otherwise: "button.quiet");
        _growthNote.Active = _growth.IsGrown(blackHole);
        _growthNote.Text = $"Fully grown. {TellOthers()}";
    }

    /// <summary>
    /// The order matters: as long as any hole can still become fully grown, the first text wins,
    /// whether or not the regions are open.
    /// </summary>
    private string TellOthers() => !_growth.AreAllGrown ? "Others farther out are still hungry."
        : _milestones.AreRegionsOpen ? "Now it feeds you."
        : "Far regions open after the epoch \"Star formation\".";
}
