using System.Runtime.CompilerServices;

namespace Lumo;

/// <summary>The fonts that the game is played with on Linux. With others, texts are as wide as they like.</summary>
internal static class GameFonts
{
    private const string FOLDER = "/usr/share/fonts/truetype";

    private static bool areThere;

    // Others may stand in for them from now on, even if they are installed in a moment.
    [ModuleInitializer]
    internal static void Look() =>
        areThere = File.Exists($"{FOLDER}/smiley-sans/SmileySans-Oblique.ttf") && File.Exists($"{FOLDER}/wqy/wqy-microhei.ttc");

    /// <summary>Skips the test where they are missing.</summary>
    public static void Need() => Assert.SkipUnless(areThere, "The game's fonts are missing; on Debian ./test installs them.");
}
