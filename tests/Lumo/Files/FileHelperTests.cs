using System.IO.Compression;
using System.Text;

namespace Lumo.Tests.Files;

public sealed class FileHelperTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void Players_files_are_always_compressed(bool compressed, bool inEditor)
    {
        var path = folder.File("file");
        Assert.True(new FileManager { compressed = compressed, InEditor = inEditor }.WriteStringFile(path, "雨"));
        Assert.True(SerializeHelper.IsGZipCompressed(path));

        var plain = new FileManager { compressed = false, InEditor = true };
        Assert.Equal("雨", plain.ReadStringFile(path));
        plain.WriteStringFile(path, "雪");
        Assert.Equal("雪"u8, File.ReadAllBytes(path));
        Assert.Equal("雪"u8, new FileManager().OpenFileRead(path).ToArray());
    }

    [Theory]
    [InlineData("last.zip")]
    [InlineData(null)]
    public async Task An_export_ends_without_its_temporary_file(string? chosen)
    {
        var picker = new TestPicker { Chosen = chosen };
        FileHelper.Picker = picker;
        Assert.Equal(chosen, await FileHelper.SaveExternalFile("logs", ["zip"], path => File.WriteAllText(path, "1")));
        Assert.False(File.Exists(Assert.Single(picker.Exported)));

        Assert.Null(await FileHelper.SaveExternalFile("logs", [], _ => { }));
        Assert.Single(picker.Exported);
    }

    [Fact]
    public void What_is_kept_aside_is_there_once_for_each_content()
    {
        Directory.CreateDirectory(folder.File("userdata"));
        var path = folder.File("userdata/users.dat");
        var copies = new HashSet<string>();
        foreach (var text in new[] { "a", "a", "b" })
        {
            File.WriteAllText(path, text);
            var copy = DataFolder.KeepAside(folder.Path, path);
            Assert.Equal(text, File.ReadAllText(copy));
            copies.Add(copy);
        }
        Assert.Equal(2, copies.Count);
    }

    [Fact]
    public async Task Zip_entries_keep_their_text()
    {
        using (var archive = ZipFile.Open(folder.File("pack.zip"), ZipArchiveMode.Create))
            ZipArchiveHelper.WriteString(archive.CreateEntry("metadata.json"), "雨", Encoding.UTF8);

        using var pack = ZipFile.OpenRead(folder.File("pack.zip"));
        var entry = pack.GetEntry("metadata.json")!;
        Assert.Equal("雨", ZipArchiveHelper.ReadString(entry, Encoding.UTF8));
        Assert.Equal([0xEF, 0xBB, 0xBF, .. "雨"u8], await ZipArchiveHelper.ReadBytesAsync(entry));
    }

    private sealed class TestPicker : IFilePicker
    {
        public string? Chosen { get; init; }
        public List<string> Exported { get; } = [];

        public Task<string?> PickFile(string[] extensions) => Task.FromResult<string?>(null);

        public Task<string?> ExportFile(string path)
        {
            Assert.True(File.Exists(path));
            Exported.Add(path);
            return Task.FromResult(Chosen);
        }
    }
}
