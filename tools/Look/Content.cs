using Lumo.Platform.Art;

namespace Lumo.Look;

internal static class Content
{
    /// <summary>The game's content, found from the folder of the checkout that the command runs in.</summary>
    public static string Folder => Path.GetFullPath(Environment.GetEnvironmentVariable("LUMO_CONTENT") ?? "content/lumo");

    public static ArtSource Art { get; } = new(Path.Combine(Folder, "art"));
}
