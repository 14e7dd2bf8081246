namespace Corvamere.Benchmarks;

/// <summary>Answers one question about speed. Every class that implements this is found by itself.</summary>
public interface IBenchmark
{
    void Run(Report report);
}
