namespace Quenvell.MemoryGame.UI;

/// <summary>Lets the player start a run. The scene of the floor is loaded meanwhile.</summary>
public sealed class MemoryGameWindowController : MemoryGameEntrance
{
    [Content] private readonly Label _entriesText = null!;
    [Content] private readonly Label _entriesNote = null!;
    [Content] private readonly Label _bestScoreText = null!;
    [Content] private readonly Label _bestScoreNote = null!;
    [Content] private readonly Button _playButton = null!;
    [Content] private readonly Label _note = null!;

    [Service] private readonly MemoryGameTicketHelper _tickets = null!;
    [Service] private readonly GlobalBoosters _boosters = null!;
    [Service] private readonly Scenes _scenes = null!;

    protected override TutorialTypeEnum RefillLesson => TutorialTypeEnum.MemoryGameWindowRefillEntriesTutorial;

    protected override void Created() => _playButton.Clicked += Play;

    protected override void Enabled()
    {
        base.Enabled();
        SignalBus.Fire(new MemoryGameSceneSignal { State = true });
    }

    protected override void Updated() => _playButton.Interactable = MemoryGame.Tickets > 0 && _scenes.IsLoaded(nameof(SceneTypeEnum.MemoryGame));

    protected override void Refresh()
    {
        base.Refresh();
        _note.Text = _boosters.Running is null ? "Remember the tiles and their order" : $"Your ×{_boosters.Factor} runs on, and raises the prizes";
        (_entriesText.Text, _entriesNote.Text) = ($"{MemoryGame.Tickets}", _tickets.Note);
        (_bestScoreText.Text, _bestScoreNote.Text) = (MemoryGame.BestScore, MemoryGame.BestLevel) switch
        {
            (0, _) => ("–", "no record yet"),
            (var points, 0) => ($"{points}", "points, your record"),
            var (points, level) => ($"Level {level}", $"{points} points, your record"),
        };
        Updated();
    }
}
