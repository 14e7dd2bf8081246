namespace Quenvell.Tests;

public sealed class PlayerStorageGaugeTest
{
    /// <summary>The gauge could be mistaken for the progress of the building.</summary>
    [Fact]
    public void Over_a_building_only_a_full_load_is_shown()
    {
        using var player = new PlayerInWorld(BegunStory.From(NewGameSO.PastLessons));
        player.Game.Build(StructureTypeEnum.EntropyStructure);
        var site = player.Game.Get<StructureSitesSO>().Sites[StructureTypeEnum.EntropyStructure];
        var beside = site.Position + new Vector3(2 * site.Radius, 0, 0);
        Assert.Equal((true, false), (IsShownAt(beside, 1), IsShownAt(site.Position, 1)));
        Assert.True(IsShownAt(site.Position, player.Game.Get<PlayerStorageManager>().FreeSpace));

        bool IsShownAt(Vector3 place, int gathered)
        {
            player.FlyTo(place);
            player.Game.Carry(ResourceTypeEnum.Quark, gathered);
            player.Game.Play(1.1);
            return player.Shown.Find("StorageGauge")!.Find<Widget>("Container").Alpha > 0;
        }
    }
}
