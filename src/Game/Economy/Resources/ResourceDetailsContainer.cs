namespace Quenvell.Data;

/// <summary>A source of a resource, as a sentence in two halves.</summary>
public sealed class ResourceDetailsContainer
{
    /// <summary>The first half of the sentence.</summary>
    public ResourceDetailsMessageEnum ResourceDetailsMessageEnum { get; set; }

    /// <summary>The second half of the sentence.</summary>
    public ResourceDetailPlaceEnum ResourceDetailPlaceEnum { get; set; }
}
