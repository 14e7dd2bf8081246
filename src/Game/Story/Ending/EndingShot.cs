namespace Quenvell.Game;

/// <summary>One of the shots that follow each other at the end of the story.</summary>
internal abstract class EndingShot
{
    public abstract Look Look { get; }

    /// <summary>Bit mask of the world's layers that the shot shows.</summary>
    public abstract uint Layers { get; }

    /// <summary>Prepares the shot from the current state of the universe.</summary>
    public abstract void Begin();

    /// <param name="camera">The shot may set the field of view. The rig sets the rest.</param>
    /// <param name="seconds">Time since the shot began.</param>
    public abstract void Aim(Camera camera, CameraRig rig, float seconds);

    public abstract void Draw(Frame frame, float seconds);

    public virtual void End()
    {
    }
}
