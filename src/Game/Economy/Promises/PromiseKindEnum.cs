namespace Quenvell.Game;

/// <summary>What the player can look forward to. The most important kinds come first.</summary>
public enum PromiseKindEnum
{
    Ending,
    People,
    Town,
    Building,
    Planet,
    Universe,
    BlackHole,
    Star,
    Recipe,
    Expedition,
    Letter,
    Gift,
    Wish,
    Capsule,
    Product,
    Upgrade,
    Income,
    Wound,
    Supply,
    Machine,
    Crew,
    Flight,
}
