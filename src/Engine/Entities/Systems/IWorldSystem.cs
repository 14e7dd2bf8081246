namespace Corvamere.Engine;

/// <summary>
/// A rule of the world that runs in every tick. Attributes define its place (<see cref="RunsInAttribute"/>, <see cref="AfterAttribute{T}"/>,
/// <see cref="BeforeAttribute{T}"/>), the components that it uses (<see cref="ReadsAttribute{T}"/>, <see cref="WritesAttribute{T}"/>), and those without which
/// it doesn't run (<see cref="RequiresAttribute{T}"/>).
/// </summary>
public interface IWorldSystem
{
    void Update();
}
