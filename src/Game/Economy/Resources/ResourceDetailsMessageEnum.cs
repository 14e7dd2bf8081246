namespace Quenvell.Data;

/// <summary>How the player gets a resource.</summary>
public enum ResourceDetailsMessageEnum
{
    None = 0,
    ThisResourceCanBeFoundIn = 1,
    ThisResourceCanBeProducedIn = 2,
    ThisResourceCanBeObtainedIn = 3,
    ThisResourceCanBeClaimedIn = 4,
    ThisResourceCanBeProducedBy = 5,
}
