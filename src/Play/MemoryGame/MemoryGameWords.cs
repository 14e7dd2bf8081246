namespace Quenvell.Play;

/// <summary>
/// "remember 3" taps the right cells until this many more levels are passed, and turns the tiles of treasures. "stumble" taps a wrong cell. The number is
/// "memory level".
/// </summary>
internal sealed class MemoryGameWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["remember", var levels] => new RememberStep(PlayScript.Count(levels)),
        ["stumble"] => new StumbleStep(),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words) =>
        words is ["memory", "level"] ? static game => FindFloor(game.Get<Scenes>())?.Model.Level ?? 0 : null;

    /// <summary>Whether the memory game waits for the player to tap cells.</summary>
    public static bool IsPlayed(PlayView view) => FindFloor(view.Get<Scenes>()) is { Model.Sequence.Count: > 0 } && !view.Get<WindowsModel>().HidesWorld;

    private static MemoryGameFloor? FindFloor(Scenes scenes) => scenes.Find(nameof(SceneTypeEnum.MemoryGame))?.Find("Floor")?.Get<MemoryGameFloor>();

    private static MemoryGameStateModel FindRun(Playthrough play) =>
        FindFloor(play.View.Get<Scenes>())?.Model ?? throw new PlayException("the memory game is not played");

    private static void Tap(Playthrough play, Vector3 place) => Tap(play, play.View.Get<Stage>().Main!.View.ToScreen(place));

    private static void Tap(Playthrough play, Vector2 point)
    {
        play.Point(InputEventKind.PointerDown, point);
        play.Point(InputEventKind.PointerUp, point);
    }

    /// <summary>Taps at the speed of a player until the goal of the step is reached.</summary>
    private abstract class TapStep(int patienceSeconds) : IPlayStep
    {
        private const int TicksBetweenTaps = 8;

        private int _rest;
        private int _tile;
        private int _left = patienceSeconds * GameTime.TicksPerSecond;

        public bool IsDone(Playthrough play)
        {
            var run = FindRun(play);
            if (IsReached(run)) return true;
            if (_left-- <= 0) throw new PlayException($"the run does not go on at level {run.Level}");
            if (_rest-- > 0 || play.View.Get<TutorialManager>().IsTutorialStarted) return false;
            _rest = TicksBetweenTaps;
            if (!OpenTreasure(play) && FindCell(run) is { } next) Tap(play, next.Position);
            return false;
        }

        protected abstract bool IsReached(MemoryGameStateModel run);

        protected abstract CellController? FindCell(MemoryGameStateModel run);

        /// <summary>Turns the next tile, or claims the treasure. Returns false if there is no treasure round.</summary>
        private bool OpenTreasure(Playthrough play)
        {
            if (play.View.FindPressable("ClaimButton") is { } claim) Tap(play, claim.ScreenBox.Centre);
            else if (play.View.FindWidget("Tiles") is { } tiles) Tap(play, ((Widget)tiles.Children[_tile++ % tiles.Children.Count]).ScreenBox.Centre);
            else return false;
            return true;
        }
    }

    private sealed class RememberStep(int levels) : TapStep(levels * SecondsForLevel)
    {
        private const int SecondsForLevel = 60;

        private int? _goal;

        protected override bool IsReached(MemoryGameStateModel run) => run.Level >= (_goal ??= run.Level + levels);

        protected override CellController? FindCell(MemoryGameStateModel run) =>
            run.Sequence.Find(cell => cell.Clickable && cell.SequenceIndex == run.ClickedCellIndex);
    }

    private sealed class StumbleStep() : TapStep(60)
    {
        protected override bool IsReached(MemoryGameStateModel run) => run.IncorrectCellControllerClicked is not null;

        protected override CellController? FindCell(MemoryGameStateModel run) =>
            run.Cells.Find(static cell => cell is { Clickable: true, CellType: CellTypeEnum.Incorrect });
    }
}
