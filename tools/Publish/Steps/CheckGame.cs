using System.Reflection.PortableExecutable;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lumo.Publish.Steps;

/// <summary>What no test can start on this machine is at least looked into.</summary>
[BuilderStep(7)]
internal sealed class CheckGame(Publication game) : IBuilderStep
{
    private const int ICON = 3, VERSION = 16;

    public void Execute()
    {
        CheckText(Path.Combine(game.Folder, "Read me.txt"), game.IsForWindows ? "Lumo.exe" : game.IsForMac ? "com.apple.quarantine" : "add-to-menu.sh");
        foreach (var path in Directory.EnumerateFiles(game.ProgramFolder))
            CheckSecrecy(path);
        if (game.IsForWindows)
            CheckProgram(Path.Combine(game.Folder, "Lumo.exe"));
        if (game.IsForMac)
            CheckApp(Path.Combine(game.Folder, "Lumo.app", "Contents"));
    }

    private static void CheckText(string path, string advice)
    {
        var text = Encoding.UTF8.GetString(File.ReadAllBytes(path));
        Expect(Regex.IsMatch(text, @"^\uFEFF([^\r\n]*\r\n)+\z"), $"{path} cannot be read well in Notepad.");
        Expect(text.Contains(advice), $"{path} does not mention {advice}.");
    }

    // Nobody has to know the folders of whoever published the game.
    private static void CheckSecrecy(string path)
    {
        var sources = Path.GetFullPath("src/Lumo");
        var content = File.ReadAllBytes(path);
        foreach (var encoding in (Encoding[])[Encoding.UTF8, Encoding.Unicode])
            Expect(content.AsSpan().IndexOf(encoding.GetBytes(sources)) < 0, $"{path} tells that it was made of {sources}.");
    }

    private static void CheckProgram(string path)
    {
        using var file = new PEReader(File.OpenRead(path));
        var resources = ReadResources(file).ToLookup(resource => resource.Kind, resource => resource.Content);
        // PNG pictures tell their width in the same place.
        var sizes = resources[ICON].Select(icon => icon.AsSpan(16, 4).ToArray()).Select(width => width[2] << 8 | width[3]).Order();
        Expect(sizes.SequenceEqual(IconFile.WindowsSizes), $"{path} has no icon, or not in all sizes.");
        var names = Encoding.Unicode.GetString(resources[VERSION].SingleOrDefault() ?? []);
        foreach (var name in (string[])["FileDescription", "ProductName", "CompanyName"])
            Expect(Regex.IsMatch(names, $"{name}\0+Lumo\0"), $"{path} has another {name} than Lumo.");
    }

    // A tree of kinds, names and languages. What is a number or a place has its highest bit set where it is more than that.
    private static IEnumerable<(int Kind, byte[] Content)> ReadResources(PEReader file)
    {
        var start = file.PEHeaders.PEHeader!.ResourceTableDirectory.RelativeVirtualAddress;
        return start == 0 ? [] : Entries(0).SelectMany(kind => Leaves(kind.Place).Select(content => (kind.Id, content)));

        IEnumerable<byte[]> Leaves(int place) => place < 0
            ? Entries(place & int.MaxValue).SelectMany(entry => Leaves(entry.Place))
            : [Read(file.GetSectionData(start + place).GetReader())];

        byte[] Read(System.Reflection.Metadata.BlobReader entry)
        {
            var (address, length) = (entry.ReadInt32(), entry.ReadInt32());
            return file.GetSectionData(address).GetReader(0, length).ReadBytes(length);
        }

        List<(int Id, int Place)> Entries(int place)
        {
            var table = file.GetSectionData(start + place).GetReader();
            table.Offset = 12;
            var count = table.ReadUInt16() + table.ReadUInt16();
            var entries = new List<(int, int)>();
            for (var i = 0; i < count; i++)
                entries.Add((table.ReadInt32(), table.ReadInt32()));
            return entries;
        }
    }

    private static void CheckApp(string contents)
    {
        foreach (var path in Directory.EnumerateFileSystemEntries(Path.Combine(contents, "MacOS")))
            Expect(IsCode(path), $"{path} is no code and cannot be signed there.");
        var facts = XDocument.Load(Path.Combine(contents, "Info.plist")).Root!.Element("dict")!.Elements("key")
            .ToDictionary(key => key.Value, key => ((XElement)key.NextNode!).Value);
        string[] needed =
        [
            Path.Combine("MacOS", facts["CFBundleExecutable"]), Path.Combine("Resources", $"{facts["CFBundleIconFile"]}.icns"),
            "Resources/content/lumo/metas", "Resources/fonts", "Resources/ready/art", "Resources/ready/sound", "Resources/BuildInfo",
        ];
        foreach (var path in needed)
            Expect(Path.Exists(Path.Combine(contents, path)), $"{contents} lacks {path}.");
    }

    // A program or a library, for one kind of processor or for several.
    private static bool IsCode(string path)
    {
        if (Directory.Exists(path))
            return false;
        using var file = new BinaryReader(File.OpenRead(path));
        return file.ReadUInt32() is 0xFEEDFACF or 0xBEBAFECA;
    }

    private static void Expect(bool holds, string problem)
    {
        if (!holds)
            throw new InvalidOperationException(problem);
    }
}
