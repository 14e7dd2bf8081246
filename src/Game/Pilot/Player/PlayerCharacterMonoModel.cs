namespace Quenvell.Game;

/// <summary>The parts of the pilot that can be hidden.</summary>
public sealed class PlayerCharacterMonoModel : SceneComponent
{
    [Content] private readonly SceneObject[] _disableAbleBodies = [];

    public IReadOnlyList<SceneObject> DisableAbleBodies => _disableAbleBodies;
}
