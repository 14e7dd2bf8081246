/*
 * Loads every content file and builds every service bound by type, so that a broken file or
 * binding is found without playing to the place that needs it. Use chooses the check by the ending
 * of the file name, and a game that is started for each test supplies the readers.
 */
using Autofac;
using Autofac.Core;

namespace Quenvell.Tests;

public sealed class ContentTest : IDisposable
{
    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_content_file_can_be_loaded()
    {
        var files = _game.Get<ContentFiles>();
        foreach (var key in files.Keys)
        {
            // Catches the exception to name the file in the failure; the first broken file ends
            // the test.
            if (Record.Exception(() => Use(files, key)) is { } failure) Assert.Fail($"{key}: {failure.Message}");
        }

        // Readers may log a problem without throwing, so warnings count as failures too.
        Assert.Empty(_game.Log.Warnings);
    }

    /// <summary>This also reads the configurations of all features, since they are bound.</summary>
    [Fact]
    public void Everything_that_is_bound_can_be_built()
    {
        var scope = _game.Get<ILifetimeScope>();
        // Services registered under a name or key are not TypedService and are left out.
        var bound = scope.ComponentRegistry.Registrations.SelectMany(static registration => registration.Services).OfType<TypedService>();
        _game.Do(() =>
        {
            foreach (var service in bound) scope.Resolve(service.ServiceType);
        });
    }

    private void Use(ContentFiles files, string key)
    {
        var assets = _game.Get<RenderAssets>();
        // Cuts at the first dot, so "A/B.scene.xml" gives the name "A/B" and the ending
        // ".scene.xml".
        var name = key.Split('.')[0];
        switch (key[name.Length..])
        {
            // Has to stand before the general .xml case, which would try to build the styles as a
            // template.
            case ".xml" when key.EndsWith("/Styles.xml", StringComparison.Ordinal):
                break;
            case ".xml" or ".scene.xml":
                _game.Get<TemplateReader>().Build(key);
                break;
            case ".material.json":
                var material = assets.Material(name);
                foreach (var shader in new[] { material.VertexShader, material.FragmentShader })
                    Assert.NotEmpty(ShaderText.Read(files, shader, material.Defines).Text);
                break;
            case ".mesh":
                assets.Mesh(name);
                break;
            case ".texture":
                assets.Texture(name);
                break;
            case ".qoa":
                Assert.Equal("qoaf"u8, files.Bytes(key).AsSpan(0, 4));
                break;
            case ".bin":
                Assert.NotNull(_game.Get<Atlas>().Texture);
                break;
            case ".json" or ".vert" or ".frag" or ".glsl":
                break;
            // An ending without a case fails, so a new kind of file needs one here.
            default:
                Assert.Fail("nothing reads such files");
                break;
        }
    }
}
