using System.Globalization;

namespace CustomBuilder;

/// <summary>Which build of the game this is. The build writes it beside the program, a line for the version and one for the date.</summary>
public sealed class BuildInformation
{
    public const string FileName = "BuildInfo";

    private static BuildInformation? instance;

    public string Version { get; set; } = string.Empty;
    public string BuildDate { get; set; } = string.Empty;

    public static BuildInformation Instance => instance ??= Load(FindFolder(AppContext.BaseDirectory));

    public static BuildInformation Load(string folder)
    {
        var information = new BuildInformation();
        var path = Path.Combine(folder, FileName);
        if (File.Exists(path) && File.ReadAllLines(path) is [var version, var date, ..])
            (information.Version, information.BuildDate) = (version, date);
        else
            information.SetDummyVersion(System.Reflection.Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? string.Empty);
        return information;
    }

    // An app for the Mac keeps it with all else that is no code.
    private static string FindFolder(string program) =>
        Path.GetFileName(Path.TrimEndingDirectorySeparator(program)) == "MacOS" && Path.Combine(program, "..", "Resources") is var resources
        && Directory.Exists(resources) ? resources : program;

    public void Reset() => (Version, BuildDate) = (string.Empty, string.Empty);

    /// <summary>For a build that nobody described.</summary>
    public void SetDummyVersion(string version) =>
        (Version, BuildDate) = (version, DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture));

    public void Save(string folder) => File.WriteAllLines(Path.Combine(folder, FileName), [Version, BuildDate]);
}
