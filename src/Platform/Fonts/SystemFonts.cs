namespace Lumo.Platform.Fonts;

/// <summary>Where the game's fonts lie. They are never part of the source: a published game carries them in "fonts".</summary>
public static class SystemFonts
{
    private static readonly Lazy<Font> title = new(LoadTitle);
    private static readonly Lazy<Font> body = new(LoadBody);

    /// <summary>The one that all texts share: lively and slanted, for titles, buttons, numbers.</summary>
    public static Font Title => title.Value;

    /// <summary>Also shared: plain and complete, for everything that is read.</summary>
    public static Font Body => body.Value;

    /// <summary>"title" or "body".</summary>
    public static Font? Find(string name) => name switch
    {
        "title" => Title,
        "body" => Body,
        _ => null,
    };

    public static Font LoadTitle() => new("title", [.. Lively, .. Plain]);

    public static Font LoadBody() => new("body", [.. Plain, .. Lively]);

    private static string[] Lively =>
    [
        Carried("SmileySans-Oblique.ttf"),
        "/usr/share/fonts/truetype/smiley-sans/SmileySans-Oblique.ttf",
    ];

    private static string[] Plain =>
    [
        Carried("wqy-microhei.ttc"),
        "/usr/share/fonts/truetype/wqy/wqy-microhei.ttc",
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.Fonts), "msyh.ttc"),
        "/System/Library/Fonts/PingFang.ttc",
        "/System/Library/Fonts/STHeiti Medium.ttc",
    ];

    private static string Carried(string file) => Path.Combine(ProgramFiles.Folder, "fonts", file);
}
