namespace Quenvell.Game;

/// <summary>Draws the celebration of a town: fireworks, and the gift that the player can open.</summary>
public sealed class CelebrationPainter(Celebrations celebrations, FireworksPainter fireworks, TownGifts gifts, TownGiftPainter giftPainter)
{
    /// <param name="radius">Radius of the planet.</param>
    public void Draw(Frame frame, Vector3 place, float radius, CivilizationData town)
    {
        if (celebrations.Feast.SecondsAt(town.UID) is not { } seconds) return;
        fireworks.Draw(frame, place, radius, town.CivilizationType, seconds, celebrations.Feast.IsGreat);
        if (gifts.SecondsAt(town.UID) is not null) giftPainter.Draw(frame, place, radius, seconds);
    }
}
