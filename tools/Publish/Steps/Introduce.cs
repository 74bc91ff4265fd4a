using System.Text;
using System.Text.RegularExpressions;

namespace Lumo.Publish.Steps;

/// <summary>Tells players how to open the game, and the desktop what it is called and how it looks. Windows asks the program's own file for that.</summary>
[BuilderStep(5)]
internal sealed partial class Introduce(Publication game) : IBuilderStep
{
    private const string HANDOUTS = "tools/Publish/Handouts";

    // A Mac compares versions, so it wants no more than the tag's numbers.
    [GeneratedRegex(@"^\D*(\d+(?:\.\d+){0,2})")]
    private static partial Regex Numbers { get; }

    public void Execute()
    {
        var text = File.ReadAllText($"{HANDOUTS}/Read me.{game.System.Split('-')[0]}.txt");
        // Notepad needs both: these line ends, and the mark that UTF-8 begins with here.
        File.WriteAllText(Path.Combine(game.Folder, "Read me.txt"), text.ReplaceLineEndings("\r\n"), Encoding.UTF8);
        if (game.IsForMac)
        {
            File.WriteAllText(Path.Combine(game.ResourceFolder, "..", "Info.plist"), DescribeForMac());
            IconFile.SaveIcns(Path.Combine(game.ResourceFolder, "Lumo.icns"));
        }
        else if (!game.IsForWindows)
        {
            File.Copy($"{HANDOUTS}/add-to-menu.sh", Path.Combine(game.Folder, "add-to-menu.sh"));
            File.WriteAllBytes(Path.Combine(game.Folder, "Lumo.png"), IconFile.Draw(256));
        }
    }

    private string DescribeForMac()
    {
        var version = Numbers.Match(game.Version) is { Success: true } match ? match.Groups[1].Value : "0.0.0";
        return $"""
            <?xml version="1.0" encoding="UTF-8"?>
            <!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
            <plist version="1.0">
            <dict>
              <key>CFBundleExecutable</key><string>Lumo</string>
              <key>CFBundleIconFile</key><string>Lumo</string>
              <key>CFBundleIdentifier</key><string>org.lumo-game.Lumo</string>
              <key>CFBundleInfoDictionaryVersion</key><string>6.0</string>
              <key>CFBundleLocalizations</key><array><string>zh-Hans</string><string>en</string></array>
              <key>CFBundleName</key><string>Lumo</string>
              <key>CFBundlePackageType</key><string>APPL</string>
              <key>CFBundleShortVersionString</key><string>{version}</string>
              <key>CFBundleVersion</key><string>{version}</string>
              <key>LSMinimumSystemVersion</key><string>12.0</string>
              <key>NSHighResolutionCapable</key><true/>
            </dict>
            </plist>

            """;
    }
}
