using Corvamere.Bake;
using Corvamere.Engine;

// Writes what takes too long to make while the game starts: models and noise.
// Run it from the root of the repository after changing them: dotnet run --project tools/Bake -c Release [NAME ...]
var baked = new Dictionary<string, Func<byte[]>>
{
    ["Rendering/Noise.texture"] = () => TextureFile.Write(GroundNoise.Make()),
    ["Player/PilotBody.mesh"] = () => MeshFile.Write(Pilot.MakeBody()),
    ["Player/PilotHead.mesh"] = () => MeshFile.Write(Pilot.MakeHead()),
    ["Player/PilotArm.mesh"] = () => MeshFile.Write(Pilot.MakeArm()),
    ["Player/PilotLeg.mesh"] = () => MeshFile.Write(Pilot.MakeLeg()),
    ["Singularity/Gate.mesh"] = () => MeshFile.Write(Gate.Make()),
};

foreach (var (file, make) in baked)
{
    if (args.Length > 0 && !args.Any(file.Contains)) continue;
    var path = Path.Combine("content", file);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    var bytes = make();
    File.WriteAllBytes(path, bytes);
    Console.WriteLine($"{path}: {bytes.Length / 1024} kB");
}
