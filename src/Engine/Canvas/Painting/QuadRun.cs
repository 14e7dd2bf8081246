namespace Corvamere.Engine;

/// <summary>Quads that are drawn in one call.</summary>
/// <param name="Picture">The texture that the pictures among the quads show, <c>picture</c> in the shader.</param>
/// <param name="FirstSpace">Start of the run's part of <see cref="InterfacePicture.Spaces"/>, <c>spaces</c> in the shader.</param>
public record struct QuadRun(Texture? Picture, int First, int Count, int FirstSpace, int Spaces);
