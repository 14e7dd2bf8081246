/*
 * Shows one blueprint in one of three states. Show fills in the common parts, and ShowOpen,
 * ShowRunning or ShowOwned must follow, because they replace texts and hide parts that don't
 * apply. SetState makes the parts visible again first, so a row can pass from any state to
 * another.
 */
namespace Quenvell.UI;

/// <summary>A blueprint that can be researched, is being researched, or belongs to the player.</summary>
public sealed class ResearchRow : SceneComponent
{
    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _description = null!;
    [Content] private readonly RequirementList _costs = null!;
    [Content] private readonly TimerText _time = null!;
    [Content] private readonly Widget _clock = null!;
    [Content] private readonly Gauge _progress = null!;
    [Content] private readonly Button _button = null!;

    [Service] private readonly TimeManager _timers = null!;

    private (string UID, CompletedActionTypeEnum Kind) _timer;
    private bool _isAllowed;

    /// <summary>Called when the player presses the button.</summary>
    public Action? Chosen { get; set; }

    public void Show(BlueprintSO blueprint, IReadOnlyDictionary<ResourceTypeEnum, int> costs)
    {
        _icon.Resource = blueprint.MainProduct;
        _title.Text = blueprint.DisplayName;
        _description.Text = blueprint.IsIsotope
            ? $"This research will unlock a blueprint that, when used in the Hadron Collider, produces the isotope {blueprint.DisplayName}."
            : $"This research will unlock a blueprint that, when used in the DirizoZud, produces the compound {blueprint.DisplayName}.";
        _time.ShowLength(blueprint.ResearchTime);
        _costs.Show(costs);
    }

    /// <summary>Shows a blueprint that can be researched.</summary>
    /// <param name="isAllowed">Whether the station has no other work.</param>
    public void ShowOpen(bool isAllowed)
    {
        _isAllowed = isAllowed;
        SetState(GoalStateEnum.Open);
        // Needed because a change of _isAllowed doesn't raise the Changed event of the costs.
        Refresh();
    }

    public void ShowRunning(string uid, CompletedActionTypeEnum timer)
    {
        SetState(GoalStateEnum.Ready);
        _costs.Object.Active = _button.Active = false;
        _timer = (uid, timer);
        _progress.Active = true;
        // Replaces the full research time, which Show has written, with the running timer.
        _time.Show(uid, timer);
    }

    public void ShowOwned(string name)
    {
        SetState(GoalStateEnum.Done);
        // Overwrites the description from Show, so a later call of Show would bring the research
        // text back.
        _description.Text = $"You already own this blueprint. You can now use it to craft the {name}";
        _costs.Object.Active = _button.Active = _time.Object.Active = _clock.Active = false;
    }

    protected override void Created()
    {
        // Chosen is read at the click, so the window can replace it for another blueprint without
        // subscribing again.
        _button.Clicked += () => Chosen?.Invoke();
        _costs.Changed += Refresh;
    }

    protected override void Updated()
    {
        // The active gauge marks running research. ShowRunning sets _timer before it switches the
        // gauge on, so the timer is known here.
        if (_progress.Active) _progress.Value = (float)_timers.RequestCurrentDurationRatio(_timer.UID, _timer.Kind);
    }

    private void SetState(GoalStateEnum state)
    {
        Object.Get<Goal>()!.State = state;
        // Switches on parts that the callers then switch off, so they must call this first.
        _costs.Object.Active = _button.Active = _time.Object.Active = _clock.Active = true;
        _progress.Active = false;
    }

    /// <summary>
    /// In a running or owned row _isAllowed may be left from an earlier state, which doesn't matter
    /// while the button is hidden.
    /// </summary>
    private void Refresh() => _button.Interactable = _isAllowed && _costs.IsCovered;
}
