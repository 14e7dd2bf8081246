/*
 * Reads the labels on buildings: what a site still lacks, and what the area structure says about
 * its next level. The objects are made from their XML before the state changes, so the tests show
 * that the labels follow it.
 */
namespace Quenvell.Tests;

public sealed class StructureLabelTest : IDisposable
{
    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(StructureTypeEnum.ResearchStationStructure, "ResearchStation/ResearchStationStructure.xml", "9500 150")]
    [InlineData(StructureTypeEnum.MixerStructure, "Mixer/MixerStructure.xml", "2.5k 100")]
    public void A_site_says_what_is_missing(StructureTypeEnum structure, string file, string missing)
    {
        var building = _game.Make<SceneObject>(file);
        _game.OpenWorld();
        _game.Do(() => _game.Get<StructureManager>().OpenSite(structure));
        // The site is opened first and its layer shown afterwards, as it only stands in the world
        // in that layer.
        _game.Show(LayerTypeEnum.Atom);
        _game.Play(1.5);
        Assert.Equal(missing, string.Join(' ', building.GetAllInChildren<MissingResource>().Select(static row => row.Object.Find<Label>("Text").Text)));
    }

    [Fact]
    public void At_the_last_area_there_is_no_next_level()
    {
        var label = _game.Make<SceneObject>("PlayableArea/PlayableAreaDiegetic.xml");
        Assert.Equal("Next level", Shown("NextLevel"));
        // A level far above the last one must lead to the last area instead of an error.
        _game.Do(() => _game.Get<PlayableAreaManager>().SetStructureLevel(int.MaxValue));
        Assert.Equal((null, "Nothing"), (Shown("NextLevel"), Shown("RequiredResource")));

        // A label that is missing, hidden or of another type gives null, so "no next level" means
        // that the player can't see the text.
        string? Shown(string name) => label.Find(name) is Label { Active: true } shown ? shown.Text : null;
    }
}
