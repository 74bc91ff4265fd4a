using System.Diagnostics;
using System.Text;

namespace CustomBuilder;

/// <summary>Names a repository's current commit by the nearest tag: "1.2-3-g1a2b3c4" is three commits after 1.2.</summary>
public sealed class GitDescriber
{
    private const int SHORT_HASH_LENGTH = 7;
    private const string TAGS = "refs/tags/";

    private readonly GitObjects objects;
    private readonly string shared;

    /// <param name="gitDir">The repository's own folder, mostly ".git".</param>
    public GitDescriber(string gitDir)
    {
        if (!Directory.Exists(gitDir))
            throw new FileNotFoundException($"There is no repository at {gitDir}.", gitDir);
        GitDir = gitDir;
        // Work trees have a head of their own, and share all else.
        var link = Path.Combine(gitDir, "commondir");
        shared = File.Exists(link) ? Path.Combine(gitDir, File.ReadAllText(link).Trim()) : gitDir;
        objects = new GitObjects(shared);
    }

    public string GitDir { get; }

    public string Describe()
    {
        var head = GetHead();
        return $"{FindTag(head) ?? "0.0.0"}-g{head[..SHORT_HASH_LENGTH]}";
    }

    public string GetHead()
    {
        var head = ReadTextFile("HEAD").Trim();
        if (!head.StartsWith("ref: ", StringComparison.Ordinal))
            return head;
        var name = head["ref: ".Length..].Trim();
        // Branches that rest are packed together.
        return FileExists(name) ? ReadTextFile(name).Trim()
            : ReadPackedRefs().FirstOrDefault(reference => reference.Name == name).Hash
                ?? throw new InvalidDataException($"{GitDir} has no commit yet.");
    }

    /// <summary>The nearest tag, with the number of commits since then; nothing without one.</summary>
    public string? FindTag(string commitHash)
    {
        var start = Stopwatch.GetTimestamp();
        var tags = GetTagsByCommit();
        var visited = new HashSet<string> { commitHash };
        List<string> level = [commitHash];
        string? found = null;
        var depth = 0;
        for (; level.Count > 0 && found is null; depth++)
        {
            if (level.Find(tags.ContainsKey) is { } tagged)
                found = depth == 0 ? tags[tagged] : $"{tags[tagged]}-{depth}";
            level = [.. level.SelectMany(GetParentsCommit).Where(visited.Add)];
        }
        var used = GC.GetTotalMemory(false);
        objects.Close();
        var freed = (used - GC.GetTotalMemory(true)) / (double)(1 << 30);
        Log.LogMessage($"寻找GitTag完毕，提交总数：{depth}，释放内存：{freed:0.###}GB，耗时：{Stopwatch.GetElapsedTime(start).TotalSeconds:0.###}秒");
        return found;
    }

    public string[] GetParentsCommit(string hash) => GetValues(objects.Read(hash), "parent");

    /// <summary>The commit that a tag with a message of its own stands for.</summary>
    public static string? TagCommitParser(byte[] tag) => GetValues(tag, "object").FirstOrDefault();

    public bool ObjectExists(string hash) => objects.Exists(hash);
    public byte[] ReadObjectFile(string hash) => objects.Read(hash);
    public bool FileExists(string path) => File.Exists(PathOf(path));
    public string ReadTextFile(string path) => File.ReadAllText(PathOf(path));
    public string[] ReadTextLines(string path) => File.ReadAllLines(PathOf(path));

    private string PathOf(string path) => Path.Combine(File.Exists(Path.Combine(GitDir, path)) ? GitDir : shared, path);

    private Dictionary<string, string> GetTagsByCommit()
    {
        var found = new Dictionary<string, string>();
        foreach (var tag in GetTags().Where(tag => ObjectExists(tag.TagHash)))
            found.TryAdd(TagCommitParser(ReadObjectFile(tag.TagHash)) ?? tag.TagHash, tag.Name);
        return found;
    }

    private IEnumerable<GitTag> GetTags()
    {
        foreach (var (name, hash) in ReadPackedRefs().Where(reference => reference.Name.StartsWith(TAGS, StringComparison.Ordinal)))
            yield return new GitTag(name[TAGS.Length..], hash);
        var folder = Path.Combine(shared, TAGS);
        foreach (var path in Directory.Exists(folder) ? Directory.GetFiles(folder).Order(StringComparer.Ordinal) : Enumerable.Empty<string>())
            yield return new GitTag(Path.GetFileName(path), File.ReadAllText(path).Trim());
    }

    private IEnumerable<(string Name, string Hash)> ReadPackedRefs() =>
        from line in FileExists("packed-refs") ? ReadTextLines("packed-refs") : []
        where !line.StartsWith('#')
        let parts = line.Split(' ')
        where parts.Length == 2
        select (parts[1].Trim(), parts[0].Trim());

    // Lines of a key and its value, up to the empty one before the message.
    private static string[] GetValues(byte[] content, string key) =>
    [
        .. Encoding.UTF8.GetString(content).Split('\0').SelectMany(section => section.Split('\n').TakeWhile(line => line.Length > 0))
            .Where(line => line.StartsWith(key + ' ', StringComparison.Ordinal)).Select(line => line[(key.Length + 1)..]),
    ];
}
