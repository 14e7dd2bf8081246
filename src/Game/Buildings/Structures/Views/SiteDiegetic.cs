namespace Quenvell.UI;

/// <summary>What a building site still needs. It takes that from the wallet, so whoever has it only in his pockets is told to take it home.</summary>
public sealed class SiteDiegetic : SceneComponent
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly ItemList _missing = null!;
    [Content] private readonly Label _unload = null!;

    private ResourcesMediator _wallet = null!;
    private PlayerStorageManager _storage = null!;
    private ResourceTypeEnum[] _wanted = [];

    public void Init(ResourcesMediator wallet, PlayerStorageManager storage) => (_wallet, _storage) = (wallet, storage);

    public void Show(string title, IReadOnlyDictionary<ResourceTypeEnum, int> missing)
    {
        _title.Text = title;
        _wanted = [.. missing.Where(static amount => amount.Value > 0).Select(static amount => amount.Key)];
        _missing.Show<MissingResource, KeyValuePair<ResourceTypeEnum, int>>([.. missing], static (row, amount) => row.Show(amount.Key, amount.Value));
    }

    protected override void Updated()
    {
        var (isPaid, isCarried) = (false, false);
        foreach (var resource in _wanted)
        {
            isPaid |= _wallet.ReturnResourceValue(resource) >= 1;
            isCarried |= _storage.PlayerStorage.GetValueOrDefault(resource) > 0;
        }

        _unload.Active = isCarried && !isPaid;
    }
}
