namespace Quenvell.UI;

/// <summary>The small flag on a button or card that the player needs for their mission.</summary>
public sealed class NextStepMark : SceneComponent;
