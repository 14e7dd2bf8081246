/*
 * Init hands over the helpers once, Show fills the row with one IdleWork, and a click closes the
 * window before leading the player to the machine. Both Init and Show have to run before the
 * button can be clicked.
 */
namespace Quenvell.UI;

/// <summary>A machine without work. Shows what the machine could start at once, and leads the player there.</summary>
public sealed class IdleMachineRow : SceneComponent
{
    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _reason = null!;
    [Content] private readonly Button _goButton = null!;

    private WayToMachine _way = null!;
    private ProductPurpose _purpose = null!;
    /// <summary>
    /// Kept from the latest Show, because the button needs it later.
    /// </summary>
    private IdleWork? _idle;
    private Action<Action>? _leave;

    public void Init(WayToMachine way, ProductPurpose purpose) => (_way, _purpose) = (way, purpose);

    /// <param name="leave">Closes the window and then runs the given action.</param>
    public void Show(IdleWork idle, Action<Action> leave)
    {
        (_idle, _leave) = (idle, leave);
        _icon.Resource = idle.Product;
        // Others doesn't count the named machine, so with 2 others the text speaks of three
        // machines in all.
        _name.Text = idle.Others == 0 ? $"{idle.Machine.Name} has no work" : $"{idle.Machine.Name} and {idle.Others} more have no work";
        _reason.Text = idle.Reason ?? TellUse(idle.Product);
    }

    /// <summary>
    /// Subscribed once, yet the fields are read at the click, so a row that is shown again leads to
    /// its new machine.
    /// </summary>
    protected override void Created() => _goButton.Clicked += () => _leave!(() => _way.Take(_idle!.Machine, _idle.Product, _idle.Missing));

    private string TellUse(ResourceTypeEnum product)
    {
        var name = ResourceTexts.NameOf(product);
        // Find yields research before wishes and arrivals, so only the first of these is told. The
        // text is uncapitalized because it follows the name and a colon.
        return _purpose.Find(product).FirstOrDefault() is { } purpose
            ? $"{name}: {StringUtils.Uncapitalize(purpose)}"
            : $"Everything for {name} is there";
    }
}
