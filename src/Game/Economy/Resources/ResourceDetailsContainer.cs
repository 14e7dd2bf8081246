namespace Quenvell.Data;

/// <summary>A line that says where a resource comes from.</summary>
public sealed class ResourceDetailsContainer
{
    /// <summary>The first half of the sentence.</summary>
    public ResourceDetailsMessageEnum ResourceDetailsMessageEnum { get; set; }

    /// <summary>The second half of the sentence.</summary>
    public ResourceDetailPlaceEnum ResourceDetailPlaceEnum { get; set; }
}
