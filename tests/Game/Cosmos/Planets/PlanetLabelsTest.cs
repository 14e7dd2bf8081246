namespace Quenvell.Tests;

/// <summary>The labels of planets tell who lives there, and stand right beside their planets.</summary>
public sealed class PlanetLabelsTest
{
    /// <summary>Greatest distance between the end of a label's line and the middle of its planet, in pixels.</summary>
    private const float OnPlanet = 70;

    [Fact]
    public void Each_label_is_joined_to_its_own_planet_and_covers_no_other()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        var town = player.Settle();
        PlanetData[] planets = [town, player.Finish(), player.Finish()];
        player.Enter();
        game.Play(3);
        var view = game.Get<Stage>().Main!.View;
        var labels = game.Scene(SceneTypeEnum.UI).Find("PlanetLabels")!.GetAllInChildren<PlanetDiegeticController>()
            .Where(static label => label.Widget is { IsVisible: true, Alpha: 1 }).ToDictionary(static label => label.Widget.Find<Label>("NameText").Text);
        Assert.NotEmpty(labels);
        foreach (var planet in planets)
        {
            var place = view.ToScreen(player.PlaceOf(planet.UID));
            if (labels.TryGetValue(player.Planets.GetFullName(planet), out var label))
                Assert.InRange(Vector2.Distance(place, label.Widget.Find<Widget>("End").ScreenBox.Centre), 0, OnPlanet);
            Assert.DoesNotContain(labels.Values, other => other.Widget.ScreenBox.Contains(place));
        }

        Assert.Equal("Sulfuric Thermobionts", labels[player.Planets.GetFullName(town)].Widget.Find<Label>("TypeText").Text);
    }
}
