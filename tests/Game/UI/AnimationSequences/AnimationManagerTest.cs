/*
 * Fires an ObjectAnimationSignal for a chain of two steps and checks where its objects appear,
 * when the chain reports completion and what stays in the container. The constructor puts the
 * container under the scene root and listens for completions before a chain starts.
 */
namespace Quenvell.Tests;

public sealed class AnimationManagerTest : IDisposable
{
    private const string Chain = "Chain";

    /// <summary>
    /// The key joins the names that Play sends, Movement as the type and Chain as the guid. Both
    /// steps use the same scene, so they differ only in their order.
    /// </summary>
    private readonly PlayedGame _game = new(new TestBindings(static bind => bind.Given(new AnimationsConfigurationSO
    {
        Animations =
        {
            ["MovementChain"] = new AnimationConfigurationSO
            {
                AnimationTargetReference = ["Tests/UI/AnimationSequences/Step.xml", "Tests/UI/AnimationSequences/Step.xml"],
            },
        },
    })));

    private readonly SceneObject _container;
    private readonly List<SequenceAnimationCompletedSignal> _completed;

    public AnimationManagerTest()
    {
        _container = new SceneObject();
        _game.Do(() => _game.Get<Scenes>().Root.Add(_container));
        _completed = _game.Listen<SequenceAnimationCompletedSignal>();
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_object_begins_where_the_one_before_it_ended()
    {
        Play(stays: true);
        _game.Play(0.3);
        var first = Assert.Single(_container.Children);
        Assert.Equal(new Vector3(1, 2, 3), first.Position);
        // Moved while the first step still runs, so the second can get (4, 5, 6) only from where
        // the first object ended, not from SpawnPosition.
        _game.Do(() => first.Position = new Vector3(4, 5, 6));
        _game.Play(0.5);
        Assert.Equal(new Vector3(4, 5, 6), _container.Children[1].Position);
        Assert.Empty(_completed);
        // The times rely on the length of a step: the second has begun by 0.8 seconds, and the
        // chain is over by 1.3.
        _game.Play(0.5);
        Assert.Equal(Chain, Assert.Single(_completed).ObjectAddressableGUID);
        Assert.Equal(2, _container.Children.Count);
    }

    [Fact]
    public void An_animation_that_a_new_layer_stops_ends_the_whole_chain()
    {
        Play(stays: false);
        _game.Play(0.3);
        _game.Fire(new ChangeLayerSignal());
        _game.Play(0.1);
        // One completion although the second step never had its turn: whoever waits for the chain
        // is still told of its end.
        Assert.Single(_completed);
        Assert.Empty(_container.Children);
    }

    private void Play(bool stays) => _game.Fire(new ObjectAnimationSignal
    {
        AnimationData = new AnimationData
        {
            AnimationType = AnimationTypeEnum.Movement,
            ObjectAddressableGuid = Chain,
            SpawnContainer = _container,
            SpawnPosition = new Vector3(1, 2, 3),
            WaitForAnimationComplete = true,
            DontDestroyOnComplete = stays,
        },
    });
}
