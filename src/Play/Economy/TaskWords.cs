namespace Quenvell.Play;

/// <summary>The number "task 18" is the progress of the daily task with this id, and "tasks" counts the claimed ones.</summary>
internal sealed class TaskWords : IPlayWords
{
    public Func<Application, double>? Number(ReadOnlySpan<string> words)
    {
        if (words is ["tasks"]) return static game => game.Get<TaskManager>().DailyTaskDataList.Count(static task => task.IsClaimed);
        if (words is not ["task", var id]) return null;
        return game => game.Get<TaskManager>().DailyTaskDataList.FirstOrDefault(task => task.Id == id)?.CurrentValue ?? 0;
    }
}
