namespace Quenvell.Game;

/// <summary>The player has built a conveyor belt.</summary>
public sealed class CreateCosmicStringSignal;
