using System.Diagnostics;

namespace Lumo.Publish.Steps;

[BuilderStep(1)]
internal sealed class CompileProgram(Publication game) : IBuilderStep
{
    public void Execute()
    {
        if (Directory.Exists(game.Folder))
            Directory.Delete(game.Folder, true);
        var icon = Path.GetFullPath("tools/Publish/obj/Lumo.ico");
        IconFile.SaveIco(icon);
        using var compiler = Process.Start("dotnet",
        [
            "publish", "src/Loader", "-c", "Release", "-r", game.System, "--self-contained",
            $"-p:PublishedVersion={game.Version}", $"-p:ApplicationIcon={icon}",
            "-o", game.ProgramFolder, "--nologo", "-v", "quiet",
        ]);
        compiler.WaitForExit();
        if (compiler.ExitCode != 0)
            throw new InvalidOperationException($"The program could not be compiled for {game.System}.");

        // What only helps to find faults is larger than the game.
        foreach (var file in Directory.GetFiles(game.ProgramFolder, "*.pdb"))
            File.Delete(file);
        // While it is built, a library has the plain name.
        var ending = game.IsForWindows ? ".exe" : "";
        File.Move(Path.Combine(game.ProgramFolder, $"Lumo.Loader{ending}"), Path.Combine(game.ProgramFolder, $"Lumo{ending}"));
        new BuildInformation { Version = game.Version, BuildDate = $"{DateTime.Now:yyyy-MM-dd HH:mm:ss}" }
            .Save(Directory.CreateDirectory(game.ResourceFolder).FullName);
    }
}
