using Quenvell.Tests;
using Xunit.Sdk;
using Xunit.v3;

[assembly: Parallelization(Mode = ParallelMode.All)]
[assembly: TestCollectionOrderer(typeof(LongPlays))]

namespace Quenvell.Tests;

/// <summary>Lets classes in the collection <see cref="Name"/> begin first, so that no core waits at the end until a long play is over.</summary>
public sealed class LongPlays : ITestCollectionOrderer
{
    public const string Name = "Long plays";

    public IReadOnlyCollection<T> OrderTestCollections<T>(IReadOnlyCollection<T> testCollections) where T : ITestCollection =>
        [.. testCollections.OrderBy(static collection => collection.TestCollectionDisplayName != Name)];
}
