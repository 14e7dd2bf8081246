namespace Quenvell.Play;

/// <summary>"task 18" for scripts: how far the task of the day with this id has come; "tasks" counts those that are paid.</summary>
internal sealed class TaskWords : IPlayWords
{
    public Func<Application, double>? Number(ReadOnlySpan<string> words)
    {
        if (words is ["tasks"]) return static game => game.Get<TaskManager>().DailyTaskDataList.Count(static task => task.IsClaimed);
        if (words is not ["task", var id]) return null;
        return game => game.Get<TaskManager>().DailyTaskDataList.FirstOrDefault(task => task.Id == id)?.CurrentValue ?? 0;
    }
}
