using System.Text.RegularExpressions;

namespace Lumo.Publish.Steps;

/// <summary>Tells the desktop what the game is called and how it looks. On Windows the program's own file does.</summary>
[BuilderStep(5)]
internal sealed partial class Introduce(Publication game) : IBuilderStep
{
    // A Mac compares versions, so it wants no more than the tag's numbers.
    [GeneratedRegex(@"^\D*(\d+(?:\.\d+){0,2})")]
    private static partial Regex Numbers { get; }

    public void Execute()
    {
        if (game.IsForMac)
        {
            File.WriteAllText(Path.Combine(game.ResourceFolder, "..", "Info.plist"), DescribeForMac());
            IconFile.SaveIcns(Path.Combine(game.ResourceFolder, "Lumo.icns"));
        }
        else if (!game.IsForWindows)
        {
            File.WriteAllText(Path.Combine(game.Folder, "Lumo.desktop"), DESKTOP_ENTRY);
            File.WriteAllBytes(Path.Combine(game.Folder, "Lumo.png"), IconFile.Draw(256));
        }
    }

    // It starts what lies beside it.
    private const string DESKTOP_ENTRY = """
        # To have Lumo in your menu, run this in its folder:
        #   desktop-file-install --dir ~/.local/share/applications --set-key Exec --set-value "\"$PWD/Lumo\"" --set-icon "$PWD/Lumo.png" Lumo.desktop
        [Desktop Entry]
        Type=Application
        Name=Lumo
        Comment=Plant contraptions against those who cannot sleep
        Comment[zh_CN]=种下器械，抵挡睡不着的亡者
        Exec=sh -c "exec \\"\\$(dirname \\"\\$1\\")/Lumo\\"" sh %k
        Icon=Lumo
        Categories=Game;StrategyGame;
        StartupWMClass=Lumo

        """;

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
