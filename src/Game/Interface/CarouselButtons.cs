namespace Quenvell.UI;

/// <summary>Two buttons that turn the cards of a carousel, for who does not drag.</summary>
public sealed class CarouselButtons : SceneComponent
{
    [Content] private readonly Carousel _cards = null!;
    [Content] private readonly Button _previousButton = null!;
    [Content] private readonly Button _nextButton = null!;

    protected override void Created()
    {
        _previousButton.Clicked += _cards.Previous;
        _nextButton.Clicked += _cards.Next;
    }

    protected override void Updated()
    {
        _previousButton.Interactable = _cards.Loops || _cards.Focus > 0;
        _nextButton.Interactable = _cards.Loops || _cards.Focus < _cards.Children.Count - 1;
    }
}
