namespace Lumo.Platform.Text;

/// <summary>Where texts find the pictures that they name.</summary>
public static class InlineSprites
{
    /// <summary>Answers a picture by its set's name and its number there, or null. The last answer that was added counts first.</summary>
    public delegate InlineSprite? Request(string name, int index);

    private static readonly List<Request> requests = [];

    public static void Add(Request request) => requests.Add(request);
    public static void Remove(Request request) => requests.Remove(request);

    internal static InlineSprite? Find(string name, int index)
    {
        for (var i = requests.Count - 1; i >= 0; i--)
        {
            if (requests[i](name, index) is { } sprite)
                return sprite;
        }
        return null;
    }
}
