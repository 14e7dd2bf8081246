/*
 * Builds the templates among the content files and compares them with the steps of all lessons.
 * The constructor fills _built, in which FindAll looks for components, while Steps joins the steps
 * of the lessons into one sequence. The comparisons run in one direction: a button or dialogue
 * that no step uses fails, but a step may name more.
 */
namespace Quenvell.Tests;

/// <summary>What lessons point at and unlock is somewhere in the interface.</summary>
public sealed class LessonContentTest : IDisposable
{
    private readonly PlayedGame _game = new();
    private readonly List<SceneObject> _built = [];

    public LessonContentTest()
    {
        foreach (var key in _game.Get<ContentFiles>().Keys)
        {
            // Style files describe no object, so they aren't built, and neither are templates
            // under Tests/.
            var isObject = key.EndsWith(".xml", StringComparison.Ordinal) && !key.EndsWith("/Styles.xml", StringComparison.Ordinal);
            if (isObject && !key.StartsWith("Tests/", StringComparison.Ordinal)) _built.Add(_game.Get<TemplateReader>().Build(key));
        }
    }

    private IEnumerable<TutorialStepSO> Steps => _game.Get<TutorialsSO>().Tutorials.Values.SelectMany(static lesson => lesson.TutorialSteps);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whatever_a_lesson_points_at_exists_and_can_be_pressed()
    {
        // A lookup returns an empty sequence for an unknown type, so a missing part fails the
        // assertion with its name instead of throwing.
        var parts = FindAll<UIReference>().Select(static part => (part.Type, part.Object))
            .Concat(FindAll<CustomTutorialHighlight>().Select(static part => (part.UIType, part.Object)))
            .ToLookup(static part => part.Item1, static part => part.Item2);
        foreach (var step in Steps)
        {
            // A step with a time ends by itself, so its part just has to exist. Without a time
            // there must be something to press.
            foreach (var element in step.UIElements)
                Assert.True(parts[element].Any(part => step.HighlightTime > 0 || HasChoices(part)), $"{element}");
        }
    }

    [Fact]
    public void Each_button_that_is_locked_at_first_is_unlocked_by_a_lesson() =>
        Assert.Empty(FindAll<LockedFeatureController>().Select(static button => button.FeatureType).Except(Steps.Select(static step => step.FeatureToUnlock)));

    [Fact]
    public void The_guide_says_in_some_lesson_all_that_is_written_for_him() =>
        Assert.Empty(_game.Get<DialoguesSO>().Dialogues.Keys.Except(Steps.Select(static step => step.DialogueType)));

    /// <summary>The cards of a list come when its window opens.</summary>
    private static bool HasChoices(SceneObject part) => LitElement.FindChoices(part).Count > 0 || part.GetInChildren<ItemList>() is not null;

    private IEnumerable<T> FindAll<T>() where T : class => _built.SelectMany(static root => root.GetAllInChildren<T>());
}
