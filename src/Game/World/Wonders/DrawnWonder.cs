namespace Quenvell.Game;

/// <summary>A sight as it is drawn.</summary>
/// <param name="Shown">How much of it is shown, from 0 to 1. The rest hides in the mist.</param>
/// <param name="Awake">How much it answers a visitor, from 0 to 1.</param>
public readonly record struct DrawnWonder(WonderKindEnum Kind, Vector3 Place, float Size, Vector3 Colour, Vector3 Light, float Shown, float Awake = 0);
