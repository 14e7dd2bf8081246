namespace Quenvell.Data;

/// <summary>How a resource is come by. Shown with blanks between the words.</summary>
public enum ResourceDetailsMessageEnum
{
    None = 0,
    ThisResourceCanBeFoundIn = 1,
    ThisResourceCanBeProducedIn = 2,
    ThisResourceCanBeObtainedIn = 3,
    ThisResourceCanBeClaimedIn = 4,
    ThisResourceCanBeProducedBy = 5,
}
