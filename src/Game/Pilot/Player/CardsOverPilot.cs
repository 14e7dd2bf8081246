namespace Quenvell.UI;

/// <summary>Turns the cards over the world to glass where they would hide the pilot.</summary>
public sealed class CardsOverPilot : SceneComponent
{
    /// <summary>How much of a card's ground is left over the pilot.</summary>
    private const float Glass = 0.35f;

    private const float SecondsToClear = 0.3f;

    [Service] private readonly PlayerOnScreen _pilot = null!;
    [Service] private readonly GameTime _time = null!;

    protected override void Updated()
    {
        var cards = Object.Parent!.Children;
        for (var i = 0; i < cards.Count; i++)
        {
            if (cards[i] is not Widget { Active: true } card) continue;
            card.Solidity = card.Solidity.Toward(float.Lerp(Glass, 1, _pilot.VisibilityOf(card)), _time.Delta / SecondsToClear);
        }
    }
}
