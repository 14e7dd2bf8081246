namespace Quenvell.Play;

/// <summary>
/// "fly to MixerStructure" flies to a building. "open MixerStructure" opens its site without the quests for it. The number "built MixerStructure" is 1 if it is
/// built.
/// </summary>
internal sealed class StructureWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["fly", "to", var name] when Enum.TryParse<StructureTypeEnum>(name, out var structure) => new FlyToStep(name, view => Find(view, structure)),
        ["open", var name] when Enum.TryParse<StructureTypeEnum>(name, out var structure) =>
            new ActStep(play => play.View.Get<StructureManager>().OpenSite(structure)),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words) =>
        words is ["built", var name] && Enum.TryParse<StructureTypeEnum>(name, out var structure)
            ? game => game.Get<StructureManager>().IsStructureBuilt(structure) ? 1 : 0
            : null;

    /// <summary>Uses the settings for the place, since the buildings are removed for a moment while one of them is built.</summary>
    private static Vector3? Find(PlayView view, StructureTypeEnum structure) =>
        view.Get<StructureManager>().GetDataFromSave(structure) is not null
        && view.Get<StructureSitesSO>().Sites.GetValueOrDefault(structure) is { } site && site.LayerType == view.Get<GameECSViewsManager>().CurrentLayerType
            ? site.Position
            : null;
}
