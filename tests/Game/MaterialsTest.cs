/*
 * Loads each content file whose key ends in ".material.json" by the key without that ending, reads
 * both of its shaders with the material's own defines, and requires text from each and a log
 * without warnings.
 */
namespace Quenvell.Tests;

public sealed class MaterialsTest
{
    [Fact]
    public void Every_material_finds_its_shaders_and_textures()
    {
        using var game = new PlayedGame();
        var (files, assets) = (game.Get<ContentFiles>(), game.Get<RenderAssets>());
        foreach (var key in files.Keys.Where(key => key.EndsWith(".material.json", StringComparison.Ordinal)))
        {
            var material = assets.Material(key[..^".material.json".Length]);
            foreach (var shader in new[] { material.VertexShader, material.FragmentShader }) Assert.NotEmpty(ShaderText.Read(files, shader, material.Defines).Text);
        }

        Assert.Empty(game.Log.Warnings);
    }
}
