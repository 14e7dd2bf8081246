namespace Quenvell.UI;

/// <summary>
/// Makes its button claim everything that waits in a window, one thing after another. If the player closes the window, the rest is claimed at once, so that
/// rewards don't keep flying out of an empty place.
/// </summary>
public sealed class ClaimAll : WidgetComponent<Button>
{
    [Service] private readonly Waits _waits = null!;

    /// <summary>Returns an action for each thing to claim. The next one is only searched for after the previous one was claimed.</summary>
    public Func<IEnumerable<Action>> Claims { get; set; } = static () => [];

    public double SecondsBetween { get; set; } = 0.25;

    public bool IsClaiming { get; private set; }

    /// <summary>Shows the button if there are several things to claim. A single one has a button of its own.</summary>
    public void Show(int waiting) => Object.Active = waiting > 1;

    protected override void Created() => Widget.Clicked += () => _waits.Start(Claim);

    private async Task Claim()
    {
        if (IsClaiming) return;
        IsClaiming = true;
        try
        {
            foreach (var claim in Claims())
            {
                claim();
                if (Object.Parent is { ActiveInTree: true }) await _waits.Seconds(SecondsBetween, Object.Lifetime);
            }
        }
        finally
        {
            IsClaiming = false;
        }
    }
}
