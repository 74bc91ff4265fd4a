using Lumo.Platform;

namespace Lumo.Loader;

/// <summary>Where the game's content lies: with what the program brings along, or in the checkout that it was built in.</summary>
internal static class ContentFolder
{
    public static string Find()
    {
        for (var folder = new DirectoryInfo(ProgramFiles.Folder); folder is not null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content", "lumo");
            if (Directory.Exists(content))
                return content;
        }
        throw new DirectoryNotFoundException("The game's content is missing: there is no folder content/lumo beside the program.");
    }
}
