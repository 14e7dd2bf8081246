namespace Quenvell.Game;

/// <summary>What others may ask about the graviton on a field. Fields are named by the owner of their hot spot.</summary>
public sealed class GravitonMediator(Lazy<GravitonManager> gravitons)
{
    /// <summary>With the gauge above it.</summary>
    private const float GravitonHeight = 16;

    /// <summary>The graviton that stands on a field.</summary>
    public GravitonData? GetGravitonOn(string field) => gravitons.Value.GetGravitonDataByParentGUID(field);

    /// <summary>The point of a field of which its billboard tells, so that it hides no graviton.</summary>
    public Vector3 GetTop(HotSpotData field) => GetGravitonOn(field.OwnerUID) is null ? field.Place : field.Place + new Vector3(0, GravitonHeight, 0);
}
