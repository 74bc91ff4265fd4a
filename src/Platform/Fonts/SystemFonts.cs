namespace Lumo.Platform.Fonts;

/// <summary>Where the game's fonts lie. They are never part of the source: a published game carries them in "fonts".</summary>
public static class SystemFonts
{
    /// <summary>Lively and slanted: titles, buttons, numbers.</summary>
    public static Font LoadTitle() => new("title", [.. Lively, .. Plain]);

    /// <summary>Plain and complete: everything that is read.</summary>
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

    private static string Carried(string file) => Path.Combine(AppContext.BaseDirectory, "fonts", file);
}
