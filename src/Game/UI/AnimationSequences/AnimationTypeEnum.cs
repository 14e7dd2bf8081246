namespace Quenvell.Game;

/// <summary>The kinds of animation sequences. The name is part of a sequence's key.</summary>
public enum AnimationTypeEnum
{
    None = 0,
    Collect = 1,
    Combine = 2,
    FadeInOut = 3,
    FadeIn = 4,
    FadeOut = 5,
    Scale = 6,
    Explosion = 7,
    Idle = 8,
    Movement = 9,
    Button = 10,
}
