using System.Globalization;

namespace Quenvell.MemoryGame.UI;

public sealed class RankingRecordController : SceneComponent
{
    [Content] private readonly Label _positionText = null!;
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly Label _pointsText = null!;

    public void ApplyRecord(RankingRecord record)
    {
        _positionText.Text = $"{record.Position}";
        _nameText.Text = record.PlayerName;
        _pointsText.Text = Math.Round((double)record.Points, 2).ToString(CultureInfo.InvariantCulture);
        _nameText.Colour = record.PlayerId == MemoryGameRanking.Player ? Palette.Gold : Colour.White;
    }
}
