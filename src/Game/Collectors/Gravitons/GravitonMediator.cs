namespace Quenvell.Game;

/// <summary>Answers questions about the gravitons on fields. A field is identified by its <see cref="HotSpotData.OwnerUID"/>.</summary>
public sealed class GravitonMediator(GravitonManager gravitons)
{
    /// <summary>Returns the graviton on this field, or null.</summary>
    public GravitonData? GetGravitonOn(string field) => gravitons.GetGravitonDataByParentGUID(field);
}
