namespace Quenvell.UI;

/// <summary>Where the HUD shows which balance, for what flies there.</summary>
public sealed class HudBalances
{
    private readonly Dictionary<ResourceTypeEnum, Widget> _places = [];

    public Widget? Find(ResourceTypeEnum resource) => _places.GetValueOrDefault(resource) is { ActiveInTree: true } place ? place : null;

    internal void Add(ResourceTypeEnum resource, Widget place) => _places[resource] = place;
}
