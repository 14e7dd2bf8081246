/*
 * Turns animation signals into running animations once Initialize has subscribed to them.
 * StartAnimation either plays an object that exists already or lets PlaySequence create the
 * configured templates in turn. Both ways lead to Play, which waits for the object's
 * AnimationController.
 */
namespace Quenvell.Game;

/// <summary>Plays sequences of animated objects. Each object starts where the previous one has ended.</summary>
public sealed class AnimationManager(
    AnimationsConfigurationSO animations, Templates templates, Waits waits, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<ObjectAnimationSignal>(signal => StartAnimation(signal.AnimationData), lifetime);
        // ForEach awaits nothing, so the animations of a list run side by side.
        signalBus.Subscribe<ObjectsAnimationSignal>(signal => signal.AnimationList.ForEach(StartAnimation), lifetime);
    }

    public void StartAnimation(AnimationData data) => waits.Start(async () =>
    {
        if (data.ObjectOnScene is { } shown) await Play(shown);
        else await PlaySequence(data);
        // Also reached after an early stop, since PlaySequence then merely leaves its loop. An
        // exception skips the signal.
        if (!data.WaitForAnimationComplete) return;
        signalBus.Fire(new SequenceAnimationCompletedSignal { ObjectAddressableGUID = data.ObjectAddressableGuid, ObjectTargetGUID = data.ObjectTargetGuid });
    });

    private async Task PlaySequence(AnimationData data)
    {
        // Type and guid are joined without a separator, and the configured keys must match that.
        var key = $"{data.AnimationType}{data.ObjectAddressableGuid}";
        if (!animations.Animations.TryGetValue(key, out var sequence)) throw new ContentException($"There is no animation sequence '{key}'.");
        var place = data.SpawnPosition;
        foreach (var template in sequence.AnimationTargetReference)
        {
            var made = templates.Create(template, data.SpawnContainer ?? throw new ContentException($"'{key}' has no object to play in."));
            Put(made, place, data);
            var isStopped = await Play(made);
            // Read before the object may be destroyed below. A widget passes on its offset, which
            // Put applies to the next widget if IsUIObject is set.
            place = made is Widget widget ? new Vector3(widget.Offset, 0) : made.WorldPosition;
            // A stopped object goes at once, whatever DontDestroyOnComplete and DestroyDelay say.
            if (isStopped) made.Destroy();
            else if (!data.DontDestroyOnComplete) Clear(made, data.DestroyDelay);
            if (isStopped) break;
        }
    }

    private static void Put(SceneObject made, Vector3 place, AnimationData data)
    {
        made.Rotation = data.SpawnRotation;
        // A widget that fills its parent ignores the place and gets no offset.
        if (data.IsUIObject && made is Widget widget) widget.Offset = widget.Anchor == Anchor.Fill ? Vector2.Zero : new Vector2(place.X, place.Y);
        else if (data.WorldPositionStays) made.WorldPosition = place;
        else made.Position = place;
    }

    /// <summary>Returns whether the animation was stopped before its end.</summary>
    private async Task<bool> Play(SceneObject shown)
    {
        var controller = shown.Get<AnimationController>() ?? throw new ContentException($"'{shown.Name}' has no animation.");
        controller.Play();
        await waits.Until(() => !controller.IsPlaying, lifetime);
        // An object destroyed from elsewhere counts as stopped, so its sequence doesn't go on.
        return controller.IsStopped || shown.Destroyed;
    }

    private void Clear(SceneObject made, float delay)
    {
        // The delay isn't awaited, so the next object can start while this one is still there.
        if (delay > 0) waits.Start(() => ClearLater(made, delay));
        else made.Destroy();
    }

    private async Task ClearLater(SceneObject made, float delay)
    {
        await waits.Seconds(delay, made.Lifetime);
        made.Destroy();
    }
}
