using System.Globalization;

namespace Quenvell.MemoryGame;

/// <summary>
/// "remember 3" taps the right cells until so many more levels are passed, and turns the tiles of treasures; "stumble" taps a wrong one.
/// "memory level" is how far the run is.
/// </summary>
internal sealed class MemoryGameWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["remember", var levels] => new RememberStep(int.Parse(levels, CultureInfo.InvariantCulture)),
        ["stumble"] => new StumbleStep(),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words) => words is ["memory", "level"] ? static game => FindFloor(game.Get<Scenes>())?.Model.Level ?? 0 : null;

    private static MemoryGameFloor? FindFloor(Scenes scenes) => scenes.Find(nameof(SceneTypeEnum.MemoryGame))?.Find("Floor")?.Get<MemoryGameFloor>();

    private static MemoryGameStateModel FindRun(Playthrough play) =>
        FindFloor(play.View.Get<Scenes>())?.Model ?? throw new PlayException("the memory game is not played");

    private static void Tap(Playthrough play, Vector3 place) => Tap(play, play.View.Get<Stage>().Main!.View.ToScreen(place));

    private static void Tap(Playthrough play, Vector2 point)
    {
        play.Point(InputEventKind.PointerDown, point);
        play.Point(InputEventKind.PointerUp, point);
    }

    private sealed class RememberStep(int levels) : IPlayStep
    {
        private const int TicksBetweenTaps = 8;
        private const int SecondsForLevel = 60;

        private int? _goal;
        private int _rest;
        private int _tile;
        private int _left = levels * SecondsForLevel * GameTime.TicksPerSecond;

        public bool IsDone(Playthrough play)
        {
            var run = FindRun(play);
            _goal ??= run.Level + levels;
            if (run.Level >= _goal) return true;
            if (_left-- <= 0) throw new PlayException($"only level {run.Level} is reached");
            if (_rest-- > 0) return false;
            _rest = TicksBetweenTaps;
            if (play.View.FindPressable("ClaimButton") is { } claim) Tap(play, claim.ScreenBox.Centre);
            else if (play.View.FindWidget("Tiles") is { } tiles) Tap(play, ((Widget)tiles.Children[_tile++ % tiles.Children.Count]).ScreenBox.Centre);
            else if (run.Sequence.Find(cell => cell.Clickable && cell.SequenceIndex == run.ClickedCellIndex) is { } next) Tap(play, next.Position);
            return false;
        }
    }

    private sealed class StumbleStep : IPlayStep
    {
        public bool IsDone(Playthrough play)
        {
            if (FindRun(play).Cells.Find(static cell => cell is { Clickable: true, CellType: CellTypeEnum.Incorrect }) is not { } wrong) return false;
            Tap(play, wrong.Position);
            return true;
        }
    }
}
