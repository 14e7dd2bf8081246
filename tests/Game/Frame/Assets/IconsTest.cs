namespace Quenvell.Tests;

public sealed class IconsTest
{
    [Fact]
    public void Every_resource_has_an_icon_of_its_own_and_every_icon_can_be_drawn()
    {
        using var shown = new ShownInterface();
        var assets = shown.Game.Get<AssetsManager>();
        var resources = Enum.GetValues<ResourceTypeEnum>().Where(static resource => resource != ResourceTypeEnum.None).Select(assets.GetIcon).ToArray();
        Assert.Equal(resources.Length, resources.Distinct().Count());
        Assert.DoesNotContain(assets.GetAsset(AssetTypeEnum.None), resources);
        Assert.Same(assets.GetAsset(AssetTypeEnum.None), assets.GetIcon((ResourceTypeEnum)9999));

        var image = shown.Game.Scene(SceneTypeEnum.UI).Find("Quarks")!.Find<Image>("Icon");
        foreach (var sprite in resources.Concat(shown.Game.Get<AssetsSO>().Assets.Keys.Select(assets.GetAsset)))
        {
            image.Sprite = sprite;
            shown.Game.Tick();
        }

        Assert.Empty(shown.Game.Log.Warnings);
        Assert.Same(assets.GetAsset(AssetTypeEnum.BlueButton), assets.GetAsset(AssetTypeEnum.None));
        Assert.Same(assets.GetAsset(AssetTypeEnum.BlueButton), assets.GetAsset(AssetTypeEnum.BlueButton));
        Assert.Single(shown.Game.Log.Warnings);
    }
}
