namespace Lumo.Publish.Steps;

/// <summary>Takes the fonts from where the game finds them here, each with its licence.</summary>
[BuilderStep(3)]
internal sealed class AddFonts(Publication game) : IBuilderStep
{
    private static readonly (string Package, string File)[] fonts =
    [
        ("fonts-smiley-sans", "smiley-sans/SmileySans-Oblique.ttf"),
        ("fonts-wqy-microhei", "wqy/wqy-microhei.ttc"),
    ];

    public void Execute()
    {
        var folder = Directory.CreateDirectory(Path.Combine(game.ResourceFolder, "fonts")).FullName;
        foreach (var (package, file) in fonts)
        {
            File.Copy($"/usr/share/fonts/truetype/{file}", Path.Combine(folder, Path.GetFileName(file)));
            File.Copy($"/usr/share/doc/{package}/copyright", Path.Combine(folder, $"{package}.txt"));
        }
        // The last one's licence is only named there.
        File.Copy($"{AddLicences.TEXTS}/Apache-2.0.txt", Path.Combine(folder, "Apache-2.0.txt"));
    }
}
