/*
 * Turns script words into a step that flies to a building, or into a number that is 1 once it is
 * built. Words that don't match, or a name that isn't in the enum, give null.
 */
namespace Quenvell.Game;

/// <summary>"fly to MixerStructure" for scripts, and "built MixerStructure", which is 1 when it stands.</summary>
internal sealed class StructureWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["fly", "to", var name] && Enum.TryParse<StructureTypeEnum>(name, out var structure) ? new FlyToStep(name, view => Find(view, structure)) : null;

    public Func<Application, double>? Number(ReadOnlySpan<string> words) =>
        words is ["built", var name] && Enum.TryParse<StructureTypeEnum>(name, out var structure)
            ? game => game.Get<StructureManager>().IsStructureBuilt(structure) ? 1 : 0
            : null;

    /// <summary>
    /// A building that is neither built nor a site in the current layer yields no Transform, so the
    /// result is null.
    /// </summary>
    private static Vector3? Find(PlayView view, StructureTypeEnum structure) =>
        view.Get<StructureEntities>().Find(structure) is var found && view.Get<World>().TryGet<Transform>(found, out var place) ? place.Position : null;
}
