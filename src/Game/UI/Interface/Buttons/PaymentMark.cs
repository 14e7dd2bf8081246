namespace Quenvell.UI;

/// <summary>Marks a button that takes resources although it isn't a <see cref="PriceButton"/>. Nothing presses it for the player.</summary>
public sealed class PaymentMark : SceneComponent;
