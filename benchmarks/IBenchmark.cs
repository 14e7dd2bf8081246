namespace Corvamere.Benchmarks;

/// <summary>A benchmark that answers one question about speed. Implementations are found by reflection.</summary>
public interface IBenchmark
{
    void Run(Report report);
}
