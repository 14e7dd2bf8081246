namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the best players, or those next to the player. When the player's place has changed, their row glides to the new one.</summary>
public sealed class MemoryGameRankingWindowController : SceneComponent
{
    private const double AnimationDuration = 1;
    private const int AroundPlayer = 0;
    private const int Neighbours = 2;

    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ItemList _rows = null!;

    [Service] private readonly MemoryGameRanking _ranking = null!;
    [Service] private readonly Tweens _tweens = null!;

    private int? _placeBefore;

    /// <summary>Lets a row glide to another index, while the rows between make room.</summary>
    public void AnimateMove(int oldIndex, int newIndex)
    {
        if (oldIndex == newIndex || !IsRow(oldIndex) || !IsRow(newIndex)) return;
        var step = ((Widget)_rows.Object.Children[0]).Height + ((ColumnLayout)_rows.Object).Gap;
        _rows.Object.Add(_rows.Object.Children[oldIndex], newIndex);
        var (first, last) = (Math.Min(oldIndex, newIndex), Math.Max(oldIndex, newIndex));
        for (var i = first; i <= last; i++)
            Glide(_rows.Object.Children[i], i == newIndex ? (oldIndex - newIndex) * step : Math.Sign(newIndex - oldIndex) * step);
    }

    protected override void Created() => _tabs.Changed += _ => Refresh();

    protected override void Enabled() => Refresh();

    private bool IsRow(int index) => index >= 0 && index < _rows.Count;

    private void Refresh()
    {
        var scores = _ranking.GetScores();
        var place = Array.FindIndex(scores, static record => record.PlayerId == MemoryGameRanking.Player);
        var first = _tabs.Selected == AroundPlayer ? Math.Max(0, place - Neighbours) : 0;
        var shown = _tabs.Selected == AroundPlayer ? scores.Skip(first).Take(place + Neighbours + 1 - first) : scores;
        _rows.Show<RankingRecordController, RankingRecord>([.. shown], static (row, record) => row.ApplyRecord(record));
        if (_placeBefore is { } before && IsRow(before - first))
        {
            _rows.Object.Add(_rows.Object.Children[place - first], before - first);
            AnimateMove(before - first, place - first);
        }

        _placeBefore = place;
    }

    private void Glide(SceneObject row, float from) =>
        _tweens.Value(from, 0, AnimationDuration, y => row.Position = new Vector3(0, y, 0), WhileEnabled).Eased(Ease.QuadInOut);
}
