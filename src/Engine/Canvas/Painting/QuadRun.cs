namespace Corvamere.Engine;

/// <summary>Quads that are drawn in one call.</summary>
/// <param name="Picture">What the pictures among them show, if there are any: <c>picture</c> in the shader.</param>
/// <param name="FirstSpace">Where its part of <see cref="InterfacePicture.Spaces"/> starts: <c>spaces</c> in the shader.</param>
public record struct QuadRun(Texture? Picture, int First, int Count, int FirstSpace, int Spaces);
