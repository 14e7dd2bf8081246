namespace Quenvell.Tests;

/// <summary>Features start, and hear signals, in their order. These pairs rest on it.</summary>
public sealed class FeatureOrderTest
{
    [Fact]
    public void Saving_is_built_first_so_that_it_ends_last() => Assert.IsType<SaveInstaller>(Features.All[0]);

    [Fact]
    public void Timers_are_noted_before_anybody_hears_of_them() => Assert.IsType<TimeInstaller>(Features.All[1]);

    [Theory]
    [InlineData(typeof(PlayerHealthInstaller), typeof(StarInstaller))] // A view that opens: old dangers go, then new ones come.
    [InlineData(typeof(BlackHoleInstaller), typeof(SpaceInstaller))] // A black hole that has grown is noted, then shown.
    [InlineData(typeof(StarInstaller), typeof(SpaceInstaller))] // A new star is noted, then its label finds it.
    [InlineData(typeof(StructureInstaller), typeof(QuestInstaller))] // Deliveries are stored, then counted.
    [InlineData(typeof(BlackHoleInstaller), typeof(QuestInstaller))]
    [InlineData(typeof(StarburstRegionInstaller), typeof(QuestInstaller))]
    [InlineData(typeof(HotSpotsInstaller), typeof(MagneticFieldsInstaller))] // Fields are read, then their production goes on.
    [InlineData(typeof(HotSpotsInstaller), typeof(GravitonInstaller))]
    [InlineData(typeof(QuestInstaller), typeof(PushNotificationInstaller))] // What the player has done decides how he is called back.
    [InlineData(typeof(PushNotificationInstaller), typeof(OfflineInstaller))] // Reminders are heard from the start.
    [InlineData(typeof(UICharacterConversationInstaller), typeof(TutorialInstaller))] // A talk gives the input back, then the lesson goes on.
    public void Who_changes_something_hears_of_it_before_who_looks_at_it(Type first, Type then)
    {
        var order = Features.All.Select(feature => feature.GetType()).ToList();
        Assert.InRange(order.IndexOf(first), 0, order.IndexOf(then));
    }
}
