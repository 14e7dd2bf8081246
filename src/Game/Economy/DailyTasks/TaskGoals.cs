namespace Quenvell.Game;

/// <summary>The progress of a daily task towards its goal, or towards those of its levels.</summary>
internal static class TaskGoals
{
    /// <summary>The level that the player works on, counted from 1. After the last level this is still the last one.</summary>
    public static int Level(this DailyTaskData task) => Math.Clamp(task.CurrentLevel + 1, 1, task.CompleteValueLevel?.Length ?? 1);

    public static float Goal(this DailyTaskData task) => task.CompleteValueLevel?[task.Level() - 1] ?? task.CompleteValue;

    /// <summary>Progress beyond the goal of a level counts for the next one. Returns whether anything has changed.</summary>
    public static bool Advance(this DailyTaskData task, float amount)
    {
        if (task.IsClaimed || amount <= 0 || (task.IsComplete && IsLastLevel(task))) return false;
        task.CurrentValue += amount;
        CheckGoal(task);
        return true;
    }

    /// <summary>Finishes the task, or goes on with its next level.</summary>
    public static void Claim(this DailyTaskData task)
    {
        var goal = task.Goal();
        var isLast = IsLastLevel(task);
        if (task.CompleteValueLevel is not null) task.CurrentLevel++;
        if (isLast)
        {
            task.IsClaimed = true;
            return;
        }

        task.CurrentValue -= goal;
        CheckGoal(task);
    }

    private static bool IsLastLevel(DailyTaskData task) => task.Level() == (task.CompleteValueLevel?.Length ?? 1);

    private static void CheckGoal(DailyTaskData task)
    {
        task.IsComplete = task.CurrentValue >= task.Goal();
        if (task.IsComplete && IsLastLevel(task)) task.CurrentValue = task.Goal();
    }
}
