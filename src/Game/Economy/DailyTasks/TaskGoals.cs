namespace Quenvell.Game;

/// <summary>How a task of the day comes nearer to its goal, or to those of its levels.</summary>
internal static class TaskGoals
{
    /// <summary>The one that the player works on, from 1 on. When all are done it is the last.</summary>
    public static int Level(this DailyTaskData task) => Math.Clamp(task.CurrentLevel + 1, 1, task.CompleteValueLevel?.Length ?? 1);

    /// <summary>What there is to do now.</summary>
    public static float Goal(this DailyTaskData task) => task.CompleteValueLevel?[task.Level() - 1] ?? task.CompleteValue;

    /// <summary>Of one in levels, at least the first was.</summary>
    public static bool WasPaid(this DailyTaskData task) => task.IsClaimed || task.CurrentLevel > 0;

    /// <summary>What is gathered beyond the goal of a level counts for the next one. Tells whether anything has changed.</summary>
    public static bool Advance(this DailyTaskData task, float amount)
    {
        if (task.IsClaimed || amount <= 0 || (task.IsComplete && IsLastLevel(task))) return false;
        task.CurrentValue += amount;
        CheckGoal(task);
        return true;
    }

    /// <summary>The task is done, or goes on with its next level.</summary>
    public static void Claim(this DailyTaskData task)
    {
        var (goal, isLast) = (task.Goal(), IsLastLevel(task));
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
