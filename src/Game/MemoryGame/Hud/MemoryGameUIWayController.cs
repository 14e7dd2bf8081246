/*
 * Draws one numbered panel for each tile of the way and restyles them all on every signal, from
 * the number of tiles and how many are already clicked. The panel clicked last pulses, and the
 * text changes to praise when the way is complete.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Tells the player to click, and which tile of the way is next.</summary>
public sealed class MemoryGameUIWayController : SceneComponent
{
    private const float Large = 1.3f;
    private const int MostInRow = 5;

    [Content] private readonly Label _wayText = null!;
    [Content] private readonly ItemList _steps = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Styles _styles = null!;

    protected override void Created() => _signalBus.Subscribe<MemoryGameUIUpdateWaySignal>(OnUpdateWay, Object.Lifetime);

    /// <summary>
    /// Called only when every tile is clicked, so the count is the length of the finished way.
    /// </summary>
    private static string PraiseFor(int count) => count switch
    {
        < 4 => "That's the way!",
        < 6 => "Well remembered!",
        < 8 => "Brilliant!",
        _ => "Unbelievable!",
    };

    private void OnUpdateWay(MemoryGameUIUpdateWaySignal signal)
    {
        Object.Active = signal.Count > 0;
        // Without tiles there would be zero rows, and the division for the columns would fail.
        if (signal.Count == 0) return;
        _wayText.Text = signal.Clicked < signal.Count ? "Now click the tiles in order" : PraiseFor(signal.Count);
        // Both divisions round up, which spreads the tiles evenly instead of filling the first
        // row: 7 tiles give 2 rows and 4 columns, so 4 and 3 rather than 5 and 2.
        var rows = (signal.Count + MostInRow - 1) / MostInRow;
        ((GridLayout)_steps.Object).Columns = (signal.Count + rows - 1) / rows;
        _steps.Show<Panel, int>([.. Enumerable.Range(0, signal.Count)], (step, place) =>
        {
            // Places count from 0, so the place equal to the number of clicks is the next one.
            // Once all are clicked, none matches and all are done.
            _styles.Apply(step, place < signal.Clicked ? "way.done" : place == signal.Clicked ? "way.next" : "way.later");
            step.Find<Label>("Number").Text = $"{place + 1}";
            // Before the first click this compares with -1, so nothing pulses.
            if (place == signal.Clicked - 1) Pulse(step);
        });
    }

    private void Pulse(Widget step)
    {
        step.Scale = new Vector3(Large);
        _tweens.Scale(step, Vector3.One, 0.25);
    }
}
