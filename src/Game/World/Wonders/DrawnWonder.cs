namespace Quenvell.Game;

/// <param name="Shown">Visibility from 0 to 1. The rest is hidden by mist.</param>
/// <param name="Awake">How much the wonder reacts to the pilot, from 0 to 1.</param>
public readonly record struct DrawnWonder(WonderKindEnum Kind, Vector3 Place, float Size, Vector3 Colour, Vector3 Light, float Shown, float Awake = 0);
