namespace Quenvell.UI;

/// <summary>A machine without work, with what it could begin at once, and the way there.</summary>
public sealed class IdleMachineRow : SceneComponent
{
    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _reason = null!;
    [Content] private readonly Button _goButton = null!;

    private WayToMachine _way = null!;
    private (BlueprintMachine Machine, BlueprintSO Work) _idle;
    private Action? _leave;

    public void Init(WayToMachine way) => _way = way;

    /// <param name="idle">What stands idle, and what it could work on.</param>
    /// <param name="leave">Closes the window first.</param>
    public void Show((BlueprintMachine Machine, BlueprintSO Work) idle, Action leave)
    {
        (_idle, _leave) = (idle, leave);
        _icon.Resource = idle.Work.MainProduct;
        _name.Text = $"{idle.Machine.Name} has no work";
        _reason.Text = $"Everything for {ResourceTexts.NameOf(idle.Work.MainProduct)} is there";
    }

    protected override void Created() => _goButton.Clicked += () =>
    {
        _leave!();
        _way.Take(_idle.Machine, _idle.Work.MainProduct);
    };
}
