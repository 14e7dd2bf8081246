namespace Corvamere.Engine;

/// <summary>
/// A rule of the world, run every tick. Attributes say where: <see cref="RunsInAttribute"/>, <see cref="AfterAttribute{T}"/>,
/// <see cref="BeforeAttribute{T}"/>; what it touches: <see cref="ReadsAttribute{T}"/>, <see cref="WritesAttribute{T}"/>;
/// and without what it rests: <see cref="RequiresAttribute{T}"/>.
/// </summary>
public interface IWorldSystem
{
    void Update();
}
