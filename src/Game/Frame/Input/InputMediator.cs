namespace Quenvell.Game;

/// <summary>Who wants to know what the player does in the world.</summary>
public sealed class InputMediator
{
    /// <summary>Picks the first thing that the ray meets.</summary>
    public Action<Ray>? SelectObjectRequested { get; set; }

    public void SelectObject(Ray ray) => SelectObjectRequested?.Invoke(ray);
}
