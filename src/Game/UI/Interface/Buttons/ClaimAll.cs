namespace Quenvell.UI;

/// <summary>Lets its button take all that waits in a window, one after another, also if the player closes the window meanwhile.</summary>
public sealed class ClaimAll : SceneComponent
{
    private Waits _waits = null!;
    private bool _isClaiming;

    /// <summary>Each takes one thing. The next is only looked for when its turn has come.</summary>
    public Func<IEnumerable<Action>> Claims { get; set; } = static () => [];

    public double SecondsBetween { get; set; } = 0.25;

    public void Init(Waits waits) => _waits = waits;

    /// <summary>One thing by itself has a button of its own.</summary>
    public void Show(int waiting) => Object.Active = waiting > 1;

    protected override void Created() => ((Button)Object).Clicked += () => _waits.Start(Claim);

    private async Task Claim()
    {
        if (_isClaiming) return;
        _isClaiming = true;
        try
        {
            foreach (var claim in Claims())
            {
                claim();
                await _waits.Seconds(SecondsBetween, Object.Lifetime);
            }
        }
        finally
        {
            _isClaiming = false;
        }
    }
}
