/*
 * Turns a daily task into the texts and the icon name that its row and the note about it show.
 * Description chooses a sentence by the type of the task and fills in the progress, while Title is
 * built from the name of the enum member, so renaming a member changes what the player reads. The
 * class keeps no state.
 */
namespace Quenvell.UI;

internal static class DailyTaskTexts
{
    public static string Description(DailyTaskData task)
    {
        // CurrentLevel counts the finished levels, so with three levels the value 3 means that all
        // are done and no progress is shown. A task without levels skips this.
        if (task.CompleteValueLevel is { } levels && task.CurrentLevel >= levels.Length) return $"Collect {Target(task)} Complete";
        double goal = task.Goal();
        var reached = Math.Min(task.CurrentValue, goal); // Progress beyond the goal counts for the next level.
        var progress = $"{NumberUtils.ToShortScale(reached)} / {NumberUtils.ToShortScale(goal)}";
        return task.DailyTaskType switch
        {
            DailyTaskTypeEnum.Build => $"Build {Target(task)}: {progress}",
            DailyTaskTypeEnum.TimeSpend => $"Spend Time: {progress}",
            DailyTaskTypeEnum.ResourceSpend => $"Spend {Target(task)}: {progress}",
            DailyTaskTypeEnum.TravelLength => $"Travel: {progress}",
            DailyTaskTypeEnum.Unload => $"Unload to initial singularity: {progress}",
            DailyTaskTypeEnum.WatchAd => $"Watch reward ads: {progress}",
            DailyTaskTypeEnum.MemoryGame => $"Play Memory game: {progress}",
            DailyTaskTypeEnum.Expedition => $"Make Expedition: {progress}",
            DailyTaskTypeEnum.ManualCollect => $"Collect {Target(task)}: {progress}",
            _ => "",
        };
    }

    public static string Title(DailyTaskData task) => StringUtils.ToReadableFormatWithSpaces($"{task.DailyTaskType}");

    /// <summary>
    /// A target that names no resource is shown as its own text with spaces, and a null target as
    /// an empty text.
    /// </summary>
    private static string Target(DailyTaskData task) => Enum.TryParse<ResourceTypeEnum>(task.Target, out var resource)
        ? ResourceTexts.NameOf(resource, task.Goal())
        : StringUtils.ToReadableFormatWithSpaces(task.Target ?? "");

    /// <summary>
    /// A type without a case of its own, such as ManualCollect, gets the magnet.
    /// </summary>
    public static string Sign(DailyTaskData task) => task.DailyTaskType switch
    {
        DailyTaskTypeEnum.Build => "hammer",
        DailyTaskTypeEnum.TimeSpend => "clock",
        DailyTaskTypeEnum.ResourceSpend => "cart",
        DailyTaskTypeEnum.TravelLength => "nav",
        DailyTaskTypeEnum.Unload => "crate",
        DailyTaskTypeEnum.WatchAd => "chat",
        DailyTaskTypeEnum.MemoryGame => "layers",
        DailyTaskTypeEnum.Expedition => "rocket",
        _ => "magnet",
    };
}
