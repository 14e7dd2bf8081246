namespace Quenvell.UI;

/// <summary>A blueprint that can be researched, is being researched, or belongs to the player.</summary>
public sealed class ResearchRow : SceneComponent
{
    /// <summary>Width of the texts, with a price beside them and without one.</summary>
    private const float Narrow = 336, Wide = 500;

    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _wanting = null!;
    [Content] private readonly Label _line = null!;
    [Content] private readonly Label _description = null!;
    [Content] private readonly Widget _texts = null!;
    [Content] private readonly RequirementList _costs = null!;
    [Content] private readonly TimerText _time = null!;
    [Content] private readonly Widget _clock = null!;
    [Content] private readonly Gauge _progress = null!;
    [Content] private readonly Button _button = null!;
    [Content] private readonly Widget _nextStep = null!;

    [Service] private readonly WayToPlace _way = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly TimeManager _timers = null!;

    private (string UID, CompletedActionTypeEnum Kind) _timer;
    private bool _isAllowed;

    /// <summary>Called when the player presses the button.</summary>
    public Action? Chosen { get; set; }

    public void Show(BlueprintSO blueprint, IReadOnlyDictionary<ResourceTypeEnum, int> costs)
    {
        _icon.Resource = blueprint.MainProduct;
        _title.Text = blueprint.DisplayName;
        _line.Text = _wallet.GetResourceDetails(blueprint.MainProduct)?.Description ?? "";
        _description.Text = blueprint.IsIsotope
            ? $"This research will unlock a blueprint that, when used in the Hadron Collider, produces the isotope {blueprint.DisplayName}."
            : $"This research will unlock a blueprint that, when used in the DirizoZud, produces the compound {blueprint.DisplayName}.";
        _wanting.Text = _way.TellReason(blueprint.MainProduct);
        _time.ShowLength(blueprint.ResearchTime);
        _costs.Show(costs);
    }

    /// <summary>Shows a blueprint that can be researched.</summary>
    /// <param name="isAllowed">Whether the station has no other work.</param>
    /// <param name="isNext">Whether the player was led here for this blueprint.</param>
    /// <param name="isFirst">Whether this row explains what research is good for.</param>
    public void ShowOpen(bool isAllowed, bool isNext, bool isFirst)
    {
        _isAllowed = isAllowed;
        _nextStep.Active = isNext && isAllowed;
        SetState(isNext ? GoalStateEnum.Ready : GoalStateEnum.Open);
        _description.Active = isFirst;
        Refresh();
    }

    public void ShowRunning(string uid, CompletedActionTypeEnum timer)
    {
        SetState(GoalStateEnum.Ready);
        HidePrice();
        _timer = (uid, timer);
        _progress.Active = true;
        _time.Show(uid, timer);
    }

    public void ShowOwned(string name)
    {
        SetState(GoalStateEnum.Done);
        (_line.Active, _description.Active) = (false, true);
        _description.Text = $"You already own this blueprint. You can now use it to craft the {name}";
        HidePrice();
        _time.Object.Active = _clock.Active = false;
    }

    protected override void Created()
    {
        _button.Clicked += () => Chosen?.Invoke();
        _costs.Changed += Refresh;
    }

    protected override void Updated()
    {
        if (_progress.Active) _progress.Value = (float)_timers.RequestCurrentDurationRatio(_timer.UID, _timer.Kind);
    }

    private void SetState(GoalStateEnum state)
    {
        Object.Get<Goal>()!.State = state;
        _wanting.Active = _wanting.Text.Length > 0 && state != GoalStateEnum.Done;
        _costs.Object.Active = _button.Active = _time.Object.Active = _clock.Active = true;
        (_line.Active, _description.Active) = (true, false);
        _texts.Width = Narrow;
        _progress.Active = false;
    }

    private void HidePrice()
    {
        _costs.Object.Active = _button.Active = false;
        _texts.Width = Wide;
    }

    private void Refresh() => _button.Interactable = _isAllowed && _costs.IsCovered;
}
