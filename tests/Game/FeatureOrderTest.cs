namespace Quenvell.Tests;

/// <summary>Features start and receive signals in the order of their list. These pairs depend on it.</summary>
public sealed class FeatureOrderTest
{
    [Fact]
    public void Saving_is_built_first_so_that_it_ends_last() => Assert.IsType<SaveInstaller>(Features.All[0]);

    [Fact]
    public void Timers_are_noted_before_anybody_hears_of_them() => Assert.IsType<TimeInstaller>(Features.All[1]);

    [Theory]
    [InlineData(typeof(PlayerHealthInstaller), typeof(StarInstaller))] // When a view opens, old dangers are removed before new ones are added.
    [InlineData(typeof(BlackHoleInstaller), typeof(SpaceInstaller))] // A grown black hole is saved before it is shown.
    [InlineData(typeof(StarInstaller), typeof(SolarSystemInstaller))] // A new star is saved before its label looks for it.
    [InlineData(typeof(StructureInstaller), typeof(QuestInstaller))] // Deliveries are saved before they are counted.
    [InlineData(typeof(BlackHoleInstaller), typeof(QuestInstaller))]
    [InlineData(typeof(StarburstRegionInstaller), typeof(QuestInstaller))]
    [InlineData(typeof(HotSpotsInstaller), typeof(MagneticFieldsInstaller))] // Fields are loaded before their production continues.
    [InlineData(typeof(HotSpotsInstaller), typeof(GravitonInstaller))]
    [InlineData(typeof(QuestInstaller), typeof(PushNotificationInstaller))] // The player's progress decides about their reminders.
    [InlineData(typeof(PushNotificationInstaller), typeof(OfflineInstaller))] // Reminders must receive signals from the start.
    [InlineData(typeof(UICharacterConversationInstaller), typeof(TutorialInstaller))] // A dialogue releases the input before the lesson continues.
    public void A_feature_that_changes_something_receives_the_signal_before_those_that_read_it(Type first, Type then)
    {
        var order = Features.All.Select(feature => feature.GetType()).ToList();
        Assert.InRange(order.IndexOf(first), 0, order.IndexOf(then));
    }
}
